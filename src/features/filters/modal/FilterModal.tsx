import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useEffect } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { FilterModalBrand } from "@/features/filters/modal/brand/FilterModalBrand";
import { appliedSelection } from "@/features/filters/modal/changes";
import { changeFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalColor } from "@/features/filters/modal/panels/FilterModalColor";
import { FilterModalCondition } from "@/features/filters/modal/panels/FilterModalCondition";
import { FilterModalPrice } from "@/features/filters/modal/panels/FilterModalPrice";
import { FilterModalSort } from "@/features/filters/modal/panels/FilterModalSort";
import { FilterModalTransactionType } from "@/features/filters/modal/panels/FilterModalTransactionType";
import { fitlerModalTransitionYVar } from "@/features/filters/modal/slides";
import { hideKeyboard } from "@/platform/keyboard";
import { EnumFilterCategory, filterModalVar, hideFilterModal } from "@/state/search/filterModals";
import { colors } from "@/tokens/colors";
import { useWindowSize } from "@/ui/layout/useWindowSize";
import { ModalLayer } from "@/ui/overlay/layer/ModalLayer";
import { TapOutside } from "@/ui/overlay/layer/TapOutside";
import { useIsSheetMounted } from "@/ui/overlay/screenSheet/useIsSheetMounted";

const SLIDE_MS = 150;

const panels: Partial<Record<EnumFilterCategory, ComponentType>> = {
  [EnumFilterCategory.Brand]: FilterModalBrand,
  [EnumFilterCategory.Condition]: FilterModalCondition,
  [EnumFilterCategory.Price]: FilterModalPrice,
  [EnumFilterCategory.Color]: FilterModalColor,
  [EnumFilterCategory.TransactionType]: FilterModalTransactionType,
};

/** The modal that `FilterButtonList` opens. Choices that were not applied are discarded when it closes. */
export function FilterModal() {
  const { open, target, category } = useReactiveVar(filterModalVar);
  const { bottom } = useSafeAreaInsets();
  const { fading, sliding } = useSlide(open);
  const isShown = useIsSheetMounted(open, () => changeFilter(target, ({ snapshot }) => snapshot ?? {}), SLIDE_MS);

  useEffect(() => {
    if (!open) return;
    return () => {
      hideKeyboard();
      changeFilter(target, appliedSelection);
    };
  }, [open, target]);

  if (!isShown) return null;
  const Panel = panels[category] ?? FilterModalSort;

  return (
    <ModalLayer onRequestClose={hideFilterModal} isClosing={() => !open}>
      {/* In browsers, "box-none" has no effect in the style of Reanimated's views. */}
      <Animated.View pointerEvents="box-none" style={[styles.layer, fading]}>
        <TapOutside />
        <Animated.View style={[styles.sheet, { paddingBottom: bottom }, sliding]}>
          <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={hideKeyboard} />
          <Panel />
        </Animated.View>
      </Animated.View>
    </ModalLayer>
  );
}

/** An interrupted animation reverses from its current position. */
function useSlide(isOpen: boolean) {
  const { height } = useWindowSize();
  const shown = useSharedValue(0);
  const offset = useDerivedValue(() => (1 - shown.value) * height);

  useEffect(() => {
    fitlerModalTransitionYVar(offset);
    return () => void fitlerModalTransitionYVar(null);
  }, [offset]);

  useEffect(() => {
    const easing = isOpen ? Easing.out(Easing.exp) : Easing.in(Easing.exp);
    shown.value = withTiming(isOpen ? 1 : 0, { duration: SLIDE_MS, easing });
  }, [isOpen, shown]);

  return {
    fading: useAnimatedStyle(() => ({ opacity: shown.value })),
    sliding: useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] })),
  };
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: "flex-end",
    paddingTop: 48,
    overflow: "hidden",
    backgroundColor: "rgba(0, 0, 0, 0.15)",
  },
  sheet: {
    flexShrink: 1,
    paddingTop: 20,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: colors.white,
  },
});
