import { FlashList } from "@shopify/flash-list";
import { useMemo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CameraTile, ImageTile, type Marking } from "@/features/photos/library/tiles";
import type { Photo } from "@/platform/photos/types";
import { STAY_AT_TOP } from "@/ui/list/stayAtTop";

const CAMERA = "camera";
type Cell = Photo | typeof CAMERA;

interface PhotoGridProps {
  photos: readonly Photo[];
  columns?: number;
  /** The white line between tiles. */
  gap?: number;
  /** In the order of choice. A chosen photo that is not of the library holds its place without an address. */
  selectedUris: readonly (string | undefined)[];
  marking?: Marking;
  /** The text of a tile's round badge, by the photo's place from 1 (0: not chosen). "" is an empty ring; undefined, none. */
  badgeOf?: (place: number) => string | undefined;
  onPressPhoto: (photo: Photo) => void;
  /** With it, a camera tile leads the grid. */
  onPressCamera?: () => void;
  onEndReached: () => void;
}

/** Chosen photos carry their number, the others an empty ring. */
export const numberOrRing = (place: number) => (place > 0 ? String(place) : "");

const keyOf = (cell: Cell) => (cell === CAMERA ? CAMERA : cell.uri);
const typeOf = (cell: Cell) => (cell === CAMERA ? CAMERA : "photo");

/** The photos of the library in square tiles. It fills the space that it is given. */
export function PhotoGrid({ photos, columns = 3, gap = 1, marking = "frame", ...props }: PhotoGridProps) {
  const { selectedUris, badgeOf, onPressPhoto, onPressCamera, onEndReached } = props;
  const { width } = useWindowDimensions();
  const hasCamera = onPressCamera !== undefined;
  const cells = useMemo((): readonly Cell[] => (hasCamera ? [CAMERA, ...photos] : photos), [hasCamera, photos]);
  const cellStyle = { height: (width + gap) / columns, paddingRight: gap, paddingBottom: gap };

  function tileOf(cell: Cell, index: number) {
    if (cell === CAMERA) return <CameraTile onPress={onPressCamera} />;
    const place = selectedUris.indexOf(cell.uri) + 1;
    return (
      <ImageTile
        photo={cell}
        number={hasCamera ? index : index + 1}
        marking={marking}
        isSelected={place > 0}
        badge={badgeOf?.(place)}
        isSmall={columns > 3}
        onPress={onPressPhoto}
      />
    );
  }

  return (
    <View style={styles.clip}>
      {/* The last column's gap lies beyond the edge. */}
      <View style={[styles.grid, { marginRight: -gap }]}>
        <FlashList
          data={cells}
          numColumns={columns}
          keyExtractor={keyOf}
          getItemType={typeOf}
          renderItem={({ item, index }) => <View style={cellStyle}>{tileOf(item, index)}</View>}
          maintainVisibleContentPosition={STAY_AT_TOP}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.8}
          showsVerticalScrollIndicator={false}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ clip: { flex: 1, overflow: "hidden" }, grid: { flex: 1 } });
