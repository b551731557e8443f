import { useMemo, useRef, useState } from "react";
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from "react-native";
import { DiscoveryGetDeckResult_Deck_Block_BlockType as BlockType } from "@/api/protocol/discovery";
import { DeckList, type DeckListRef } from "@/features/home/deck/DeckList";
import { campaignDeckOptions } from "@/features/home/deck/DeckOptions";
import { HomeUnreachable } from "@/features/home/HomeUnreachable";
import { HomeLoading } from "@/features/home/loading/HomeLoading";
import { StandAloneHeader, TitleText } from "@/features/home/standAlone/StandAloneHeader";
import { useScreenStandAlone } from "@/features/home/standAlone/useScreenStandAlone";
import { useRouteParam } from "@/routes/useRouteParam";
import { GoneNotice } from "@/ui/failure/GoneNotice";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** A deck on its own screen, such as a campaign. */
export function ScreenStandAlone() {
  const params = useRouteParam("ScreenStandAlone");
  const { deck, isGone, hasFailed, open, refreshing, onRefresh } = useScreenStandAlone(params?.deckId ?? "");
  const options = useMemo(() => campaignDeckOptions(deck), [deck]);
  const startsWithImage = deck?.blocks[0]?.type === BlockType.IMAGE;
  const { list, titleOpacity, onScroll } = useTitleFade();
  const title = deck?.name ?? "";

  return (
    <VeskRootView>
      <StandAloneHeader
        title={title}
        borderShown={Boolean(deck?.blocks.length) && !startsWithImage}
        renderTitle={
          startsWithImage ? (
            <Animated.View style={{ opacity: titleOpacity }}>
              <TitleText fontType="PRETENDARD">{title}</TitleText>
            </Animated.View>
          ) : undefined
        }
      />
      {isGone && <GoneNotice subject="기획전" />}
      {hasFailed && <HomeUnreachable onRetry={open} />}
      {!deck && !isGone && !hasFailed && <HomeLoading />}
      {deck && (
        <DeckList
          ref={list}
          blocks={deck.blocks}
          options={options}
          refreshing={refreshing}
          onRefresh={onRefresh}
          onScroll={onScroll}
        />
      )}
    </VeskRootView>
  );
}

/** Fades the title in while the image at the top of the page scrolls off-screen. */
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
