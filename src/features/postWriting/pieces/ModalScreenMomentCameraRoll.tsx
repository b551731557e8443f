import { useSafeAreaInsets } from "react-native-safe-area-context";
import { AlbumList, type AlbumListProps } from "@/features/photos/albums/AlbumList";
import { VeskCommonHeader } from "@/features/photos/library/VeskCommonHeader";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { FullSheetLBGeneral } from "@/ui/overlay/screenSheet/FullSheetLBGeneral";

interface Props extends AlbumListProps {
  isVisible: boolean;
  /** The title of the row for all photos. */
  allTitle: string;
}

/** The full-screen album list of the post and review galleries. */
export function ModalScreenMomentCameraRoll({ isVisible, ...list }: Props) {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowSize();
  return (
    <FullSheetLBGeneral isVisible={isVisible} customHeight={height} paddingTop={top} onPress={list.close}>
      <VeskCommonHeader title={list.album.title} isAlbumListOpen titleAction={list.close} onClose={list.close} />
      <AlbumList {...list} />
    </FullSheetLBGeneral>
  );
}
