import { FlashList } from "@shopify/flash-list";
import { useMemo } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { CameraTile, ImageTile, type Marking } from "@/features/photos/library/tiles";
import type { Photo } from "@/platform/photos/types";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";

const CAMERA = "camera";
type Cell = Photo | typeof CAMERA;

interface PhotoGridProps {
  photos: readonly Photo[];
  columns?: number;
  /** The width of the space between tiles. */
  gap?: number;
  /** In the order of selection. Undefined for a selected photo that is not in the library; it still counts. */
  selectedUris: readonly (string | undefined)[];
  marking?: Marking;
  /**
   * Returns the text of a tile's round badge. `order` is the photo's position in the selection from 1, or 0 if it is
   * not selected. "" shows an empty ring, undefined shows no badge.
   */
  badgeOf?: (order: number) => string | undefined;
  onPressPhoto: (photo: Photo) => void;
  /** If given, the grid starts with a camera tile. */
  onPressCamera?: () => void;
  onEndReached: () => void;
}

/** A badge with the selection number for selected photos, and an empty ring for the others. */
export const numberOrEmptyRing = (order: number) => (order > 0 ? String(order) : "");

const keyOf = (cell: Cell) => (cell === CAMERA ? CAMERA : cell.uri);
const typeOf = (cell: Cell) => (cell === CAMERA ? CAMERA : "photo");

/** The photos of the library as square tiles. Fills its parent. */
export function PhotoGrid({ photos, columns = 3, gap = 1, marking = "frame", ...props }: PhotoGridProps) {
  const { selectedUris, badgeOf, onPressPhoto, onPressCamera, onEndReached } = props;
  const { width } = useWindowDimensions();
  const hasCamera = onPressCamera !== undefined;
  const cells = useMemo((): readonly Cell[] => (hasCamera ? [CAMERA, ...photos] : photos), [hasCamera, photos]);
  const cellStyle = { height: (width + gap) / columns, paddingRight: gap, paddingBottom: gap };

  function tileOf(cell: Cell, index: number) {
    if (cell === CAMERA) return <CameraTile onPress={onPressCamera} />;
    const order = selectedUris.indexOf(cell.uri) + 1;
    return (
      <ImageTile
        photo={cell}
        number={hasCamera ? index : index + 1}
        marking={marking}
        isSelected={order > 0}
        badge={badgeOf?.(order)}
        isSmall={columns > 3}
        onPress={onPressPhoto}
      />
    );
  }

  return (
    <View style={styles.clip}>
      {/* The negative margin moves the last column's gap outside the screen. */}
      <View style={[styles.grid, { marginRight: -gap }]}>
        <FlashList
          data={cells}
          numColumns={columns}
          keyExtractor={keyOf}
          getItemType={typeOf}
          renderItem={({ item, index }) => <View style={cellStyle}>{tileOf(item, index)}</View>}
          maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
          onEndReached={onEndReached}
          onEndReachedThreshold={0.8}
          showsVerticalScrollIndicator={false}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ clip: { flex: 1, overflow: "hidden" }, grid: { flex: 1 } });
