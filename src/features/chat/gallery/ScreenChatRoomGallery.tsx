import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { useChatCameraRoll } from "@/features/chat/gallery/useChatCameraRoll";
import { numberOrRing, PhotoGrid } from "@/features/photos/library/PhotoGrid";
import { PickerVeil } from "@/features/photos/library/PickerVeil";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** Sends photographs of the library, or one of the camera, into the room beneath. */
export function ScreenChatRoomGallery() {
  const roll = useChatCameraRoll();
  const { library, picks } = roll;

  return (
    <VeskRootView>
      <HeaderCommon
        title="사진 선택"
        leftIcon={<BtnTopbarCloseBlack />}
        leftLabel="닫기"
        rightIcon={<HeaderTextButton label="보내기" isEnabled={picks.length > 0} onPress={roll.onPressSendImage} />}
      />
      <PhotoGrid
        photos={library.photos}
        selectedUris={picks}
        badgeOf={numberOrRing}
        onPressPhoto={roll.togglePick}
        onPressCamera={roll.sendShot}
        onEndReached={library.loadMore}
      />
      {library.isLoading && <PickerVeil onDismiss={roll.moveBackScreen} />}
      {roll.uploading && <PickerVeil onDismiss={roll.liftVeil} />}
    </VeskRootView>
  );
}
