import { useNavigation } from "@react-navigation/native";
import { useCallback, useContext } from "react";
import { watchScreen } from "@/routes/watchScreen";
import { getVisibleLayers, isLayerOpen } from "@/ui/overlay/layer/layers";
import { LayerContext } from "@/ui/overlay/layer/useLayer";

/**
 * Returns a function that remembers what is in front, and returns the check whether it still is. Use it before opening or
 * closing something after a slow response. The check fails when the user has left the screen, closed the sheet that
 * contains the caller, or opened another popup or sheet.
 */
export function useWatchScreen() {
  const navigation = useNavigation();
  const ownLayer = useContext(LayerContext);

  return useCallback(() => {
    const isSameScreen = watchScreen(navigation);
    const openSheet = ownLayer && isLayerOpen(ownLayer) ? ownLayer : undefined;
    const layers = new Set(getVisibleLayers());
    return () =>
      isSameScreen() &&
      (!openSheet || isLayerOpen(openSheet)) &&
      getVisibleLayers().every((layer) => layers.has(layer) || layer.isSpinner);
  }, [navigation, ownLayer]);
}
