import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { useChatCameraRoll } from "@/features/chat/gallery/useChatCameraRoll";
import { numberOrEmptyRing, PhotoGrid } from "@/features/photos/library/PhotoGrid";
import { PickerOverlay } from "@/features/photos/library/PickerOverlay";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** Sends photos from the library or the camera to the room below this screen. */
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
        badgeOf={numberOrEmptyRing}
        onPressPhoto={roll.togglePick}
        onPressCamera={roll.sendShot}
        onEndReached={library.loadMore}
      />
      {library.isLoading && <PickerOverlay onDismiss={roll.moveBackScreen} />}
      {roll.uploading && <PickerOverlay onDismiss={roll.hideOverlay} />}
    </VeskRootView>
  );
}
