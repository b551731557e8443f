import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from "react";
import { InFrontContext } from "@/routes/useIsInFront";
import { PageContext, useOpenerPage } from "@/state/pageVar";
import { LevelContext } from "@/ui/overlay/layer/LayerStack";
import {
  addLayer,
  type CloseReason,
  getVisibleLayers,
  isLayerOpen,
  type Layer,
  nextLayerOrder,
  watchLayers,
} from "@/ui/overlay/layer/layers";
import { useIsMounted } from "@/ui/timing/useIsMounted";
import { useStableCallback } from "@/ui/timing/useStableCallback";

/** A layer, as its own content sees it. */
export interface OwnLayer extends Layer {
  unsentParts: Set<symbol>;
}

/** The layer that contains the calling component. Undefined in a page. */
export const LayerContext = createContext<OwnLayer | undefined>(undefined);

/** Whether the close animation of the surrounding `ModalLayer` is running. */
export const ClosingContext = createContext(false);

/** Tells the content of a layer that it is in the layer. */
export function LayerProvider({ layer, children }: PropsWithChildren<{ layer: OwnLayer }>) {
  return (
    <InFrontContext value={layer.isInFront}>
      <PageContext value={useOpenerPage()}>
        <LayerContext value={layer}>{children}</LayerContext>
      </PageContext>
    </InFrontContext>
  );
}

/** The order of a layer that opened before its code was loaded. */
export const OrderContext = createContext<number | undefined>(undefined);

/** The path of a `Modal`, which covers everything else. */
const ABOVE_ALL = [Number.POSITIVE_INFINITY];

interface LayerOptions {
  isOpen?: boolean;
  /** Whether the layer is drawn by a `Modal` of React Native. */
  isNativeModal?: boolean;
  isSpinner?: boolean;
  isClosing?: () => boolean;
}

/** Adds a layer to the list of layers while it is open. `close` decides for each reason whether the layer closes. */
export function useLayer(
  close: (reason: CloseReason) => void,
  { isOpen = true, isNativeModal = false, isSpinner = false, isClosing }: LayerOptions = {},
): OwnLayer {
  const { path, isInFront } = useContext(LevelContext);
  const openedAt = useContext(OrderContext);
  const stableClose = useStableCallback(close);
  const isClosingNow = useStableCallback(() => isClosing?.() ?? false);
  const [layer] = useState<OwnLayer>(() => ({
    path: isNativeModal ? ABOVE_ALL : path,
    order: 0,
    isSpinner,
    isClosing: isClosingNow,
    isInFront,
    unsentParts: new Set(),
    close: stableClose,
  }));

  useLayoutEffect(() => {
    if (!isOpen) return;
    layer.order = openedAt ?? nextLayerOrder();
    return addLayer(layer);
  }, [isOpen, layer, openedAt]);
  return layer;
}

/**
 * Returns a function that tells whether the popup or sheet that contains the caller is still open. Use it after a
 * request. Unlike `useIsMounted`, it is false during the close animation. In a page, both are the same.
 */
export function useIsLayerOpen(): () => boolean {
  const ownLayer = useContext(LayerContext);
  const isMounted = useIsMounted();
  return useCallback(() => isMounted() && (!ownLayer || isLayerOpen(ownLayer)), [isMounted, ownLayer]);
}

/** Returns a function that tells whether nothing covers the calling layer or page. */
export function useIsTopLayer(): () => boolean {
  const ownLayer = useContext(LayerContext);
  return useCallback(() => getVisibleLayers().at(-1) === ownLayer, [ownLayer]);
}

/**
 * Whether a popup or sheet of the app has opened since `isOpen` became true. A `Modal` of React Native must then hide,
 * because it would cover the new one.
 */
export function useHasNewerLayer(isOpen: boolean): boolean {
  const [openedAt, setOpenedAt] = useState(Number.POSITIVE_INFINITY);
  useLayoutEffect(() => {
    if (isOpen) setOpenedAt(nextLayerOrder());
  }, [isOpen]);
  return useSyncExternalStore(watchLayers, () =>
    getVisibleLayers().some(({ order, path, isSpinner }) => order > openedAt && path !== ABOVE_ALL && !isSpinner),
  );
}

/** Whether a layer covers the screen, except for those of the caller's own level. */
export function useIsScreenCovered(): boolean {
  const { path } = useContext(LevelContext);
  return useSyncExternalStore(watchLayers, () =>
    getVisibleLayers().some((layer) => layer.path !== path && !layer.isSpinner),
  );
}
