import { useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useSendMessage } from "@/features/chat/sending/useSendMessage";
import { unsentPhoto } from "@/features/chat/sending/useUnsentChats";
import { launchCamera } from "@/features/photos/access/camera";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { resizeImage } from "@/features/photos/upload/imageFiles";
import type { Photo } from "@/platform/photos/types";
import { useRouteParam } from "@/routes/useRouteParam";
import { useGoBack } from "@/ui/header/useGoBack";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const MAX_PICKS = 10;

export function useChatCameraRoll() {
  const room = useRouteParam("ScreenChatImageGallery");
  const navigation = useNavigation();
  const moveBackScreen = useGoBack();
  const library = usePhotoLibrary();
  const { send, sendPhotos } = useSendMessage(room);
  const [picks, setPicks] = useState<string[]>([]);
  const [uploading, setUploading] = useState(false);

  const togglePick = useStableCallback(({ uri }: Photo) => {
    if (picks.includes(uri)) setPicks(picks.filter((other) => other !== uri));
    else if (picks.length < MAX_PICKS) setPicks([...picks, uri]);
    else handleOpenToastMessage("사진은 10개까지 선택 가능합니다.");
  });

  const [onPressSendImage] = useSendOnce(async () => {
    setPicks([]);
    moveBackScreen();
    await sendPhotos(picks);
  });

  async function sendShot() {
    const shot = await launchCamera({ quality: 70, keepInLibrary: false });
    if (!shot) return;
    setUploading(true);
    const { uri } = await resizeImage(shot.uri).catch(() => shot);
    const isSent = await send([unsentPhoto(uri)]);
    setUploading(false);
    if (isSent && navigation.isFocused()) moveBackScreen();
  }

  const hideOverlay = useCallback(() => setUploading(false), []);

  return { library, picks, togglePick, onPressSendImage, sendShot, uploading, hideOverlay, moveBackScreen };
}
