import { type ReactElement, type ReactNode, useEffect, useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { isStorePage } from "@/navigation/links/storeOrigin";
import type { WebViewProps } from "@/platform/webView/types";

/** What the web view shows. "nothing" also means that the page could not be loaded. */
type Shown = "nothing" | "storePage" | "outsidePage";

/** A header above the page takes space from it. Over the page, it can disappear without moving the page. */
const headerPlaces = { nothing: "over", storePage: "hidden", outsidePage: "above" } as const;

/**
 * Returns where to show the app's header. It is hidden only for loaded pages of the store, which have their own header.
 * All other pages need it, because the user could not go back otherwise.
 */
export function useHeaderPlace(address: string | undefined, hasOwnHeader: boolean) {
  const [shown, setShown] = useState<Shown>("nothing");
  const hasLoaded = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: resets when the address changes
  useEffect(() => () => setShown("nothing"), [address]);

  const events = useMemo(
    () =>
      ({
        onLoad() {
          hasLoaded.current = true;
        },
        // A failed load ends without `onLoad`.
        onLoadEnd(address) {
          const loaded = isStorePage(address) ? "storePage" : "outsidePage";
          setShown(hasLoaded.current ? loaded : "nothing");
          hasLoaded.current = false;
        },
        // On phones this is also called at the start of a load, with the new address.
        onState({ address }) {
          if (!isStorePage(address)) setShown("outsidePage");
        },
      }) satisfies Partial<WebViewProps>,
    [],
  );
  return { place: hasOwnHeader ? headerPlaces[shown] : "above", events };
}

interface HeadedPageProps {
  place: ReturnType<typeof useHeaderPlace>["place"];
  header: ReactElement;
  children: ReactNode;
}

export function PageWithHeader({ place, header, children }: HeadedPageProps) {
  return (
    <>
      {place === "above" && header}
      <View style={styles.fill}>
        {children}
        {place === "over" && <View style={styles.over}>{header}</View>}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  over: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 10 },
});
