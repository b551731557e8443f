import { useMemo, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import { DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType } from "@/api/protocol/discovery";
import { DeckList, type DeckListRef } from "@/features/home/deck/DeckList";
import { campaignPlace } from "@/features/home/deck/DeckPlace";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { HomeLoading } from "@/features/home/loading/HomeLoading";
import { StandAloneHeader, TitleText } from "@/features/home/standAlone/StandAloneHeader";
import { useScreenStandAlone } from "@/features/home/standAlone/useScreenStandAlone";
import { useRouteParam } from "@/routes/useRouteParam";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** A campaign: one deck of the operator on a page of its own. */
export function ScreenStandAlone() {
  const params = useRouteParam("ScreenStandAlone");
  const { deck, isMissed, open, refreshing, onRefresh } = useScreenStandAlone(params?.deckId ?? "");
  const place = useMemo(() => campaignPlace(deck), [deck]);
  const beginsWithImage = deck?.blocks[0]?.type === BlockType.IMAGE;
  const { list, titleOpacity, onScroll } = useTitleFade();
  const title = deck?.name ?? "";

  return (
    <VeskRootView>
      <StandAloneHeader
        title={title}
        borderShown={Boolean(deck?.blocks.length) && !beginsWithImage}
        renderTitle={
          beginsWithImage ? (
            <Animated.View style={{ opacity: titleOpacity }}>
              <TitleText fontType="PRETENDARD">{title}</TitleText>
            </Animated.View>
          ) : undefined
        }
      />
      {isMissed && <HomeUnreachable onRetry={open} />}
      {!deck && !isMissed && <HomeLoading />}
      {deck && (
        <DeckList
          ref={list}
          blocks={deck.blocks}
          place={place}
          refreshing={refreshing}
          onRefresh={onRefresh}
          onScroll={onScroll}
        />
      )}
    </VeskRootView>
  );
}

/** While a picture opens the page, the title appears only as that scrolls away. */
function useTitleFade() {
  const list = useRef<DeckListRef>(null);
  const [titleOpacity] = useState(() => new Animated.Value(0));

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const half = (list.current?.getLayout(0)?.height ?? 0) / 2;
    const past = nativeEvent.contentOffset.y - half;
    titleOpacity.setValue(half > 0 ? Math.min(1, Math.max(0, past / half)) : 1);
  };
  return { list, titleOpacity, onScroll };
}
