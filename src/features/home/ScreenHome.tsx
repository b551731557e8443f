import { StyleSheet, useWindowDimensions } from "react-native";
import { HomeBody } from "@/features/home/deck/HomeBody";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { HomeHeader } from "@/features/home/header/HomeHeader";
import { HomeLoading } from "@/features/home/loading/HomeLoading";
import { HomeMenuBar } from "@/features/home/menu/HomeMenuBar";
import { useScreenHome } from "@/features/home/useScreenHome";
import { useAndroidExitAppHandler } from "@/navigation/back/useAndroidExitAppHandler";
import { prefetchHomeDecks } from "@/state/slices/homeDecks";
import { PagedScroll } from "@/ui/carousel/PagedScroll";
import { VeskRootView } from "@/ui/layout/VeskRootView";

prefetchHomeDecks();

export function ScreenHome() {
  const { loopingPageDeck, pagerViewRef, isLoaded, hasFailed, retry, changeFocusedPage } = useScreenHome();
  const { width } = useWindowDimensions();
  useAndroidExitAppHandler();

  return (
    <VeskRootView>
      <HomeHeader />
      {!hasFailed && <HomeMenuBar pagerViewRef={pagerViewRef} />}
      {hasFailed && <HomeUnreachable onRetry={retry} />}
      {!isLoaded && !hasFailed && <HomeLoading />}
      {isLoaded && (
        <PagedScroll ref={pagerViewRef} width={width} style={styles.pager} onScrollEnd={changeFocusedPage}>
          {loopingPageDeck.map((deck, index) => (
            <HomeBody
              key={deck.id}
              deck={deck}
              index={index}
              totalPagerLength={loopingPageDeck.length}
              pagerViewRef={pagerViewRef}
            />
          ))}
        </PagedScroll>
      )}
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
