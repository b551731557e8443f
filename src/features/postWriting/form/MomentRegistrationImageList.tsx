import { useNavigation } from "@react-navigation/native";
import { EnumScreenNames } from "@/config/screenNames";
import { PhotoStrip } from "@/features/postWriting/pieces/PhotoStrip";
import { linkNavigator } from "@/routes/linkNavigator";
import { deleteMomentSelectedImage, keyOfImage, MOMENT_IMAGE_LIMIT } from "@/state/slices/momentImages";
import { selectMomentImageList, useAppDispatch, useAppSelector } from "@/state/store";
import { useTapGuard } from "@/ui/timing/useTapGuard";

/** Photos can be added only after all published ones are deleted, because they are replaced together. */
export function MomentRegistrationImageList({ postId }: { postId?: string }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const guard = useTapGuard();
  const { selectedImages } = useAppSelector(selectMomentImageList());
  const canAdd = selectedImages.length < MOMENT_IMAGE_LIMIT && selectedImages.every(({ node }) => node);

  function openGallery() {
    if (postId) linkNavigator(navigation).push(EnumScreenNames.ScreenMomentImageGallery, { postId });
    else navigation.goBack();
  }

  return (
    <PhotoStrip
      photos={selectedImages.map((image) => ({
        key: keyOfImage(image),
        url: image.uploadImage?.url,
        localUri: image.node?.image.uri,
        onDelete: () => dispatch(deleteMomentSelectedImage(image)),
      }))}
      onAdd={canAdd ? () => guard(openGallery) : undefined}
    />
  );
}
