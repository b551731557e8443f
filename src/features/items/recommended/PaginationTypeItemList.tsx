/*
 * Shows recommended items on horizontally swiped pages of up to two rows, with dots that mark the
 * current page. The outer component decides whether the block appears and draws its divider and
 * header; `Pages` splits the items and tracks the swiping. Page and row heights are fixed in
 * advance from the screen width, so the card's texts must fit into them.
 */
import { memo, useMemo, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { ItemDto } from "@/api/protocol/records/item";
import type { UserDto } from "@/api/protocol/records/user";
import { EnumScreenNames } from "@/config/screenNames";
import { cardsInRow } from "@/features/items/card/SmallCard";
import { BlockHeader } from "@/features/items/recommended/BlockHeader";
import { cardWidth, ItemListCard } from "@/features/items/recommended/ItemListCard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/colors";
import { isWide, screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { parsePadding } from "@/ui/layout/boxSides";
import { Divider } from "@/ui/layout/Divider";
import { chunked } from "@/ui/list/arrays";

/**
 * Items beyond this number are dropped before the pages are made.
 */
const MAX_ITEMS = 30;
/** The height with all texts, including the discount. Lower rows would cut them off. */
const CARD_HEIGHT = cardWidth * 1.2 + 80;
/**
 * Scales a height designed for a width of 390: on a screen of 360 that is not wide, 195 becomes
 * 180. Wide screens get 203 whatever the argument.
 */
const scaleToScreen = (height: number) => (isWide(screenWidth) ? 203 : (screenWidth * height) / 390);
/**
 * With a width of 390, not wide, and cards of 110, this is the larger of 188 + 40 = 228 and 110 *
 * 1.2 + 80 = 212, so 228.
 */
const ROW_HEIGHT = Math.max(scaleToScreen(188) + 40, CARD_HEIGHT);
const ONE_ROW_PAGE_HEIGHT = Math.max(scaleToScreen(195), CARD_HEIGHT);
/**
 * The last row needs only the height of a card, not of a full cell. With the same numbers this is
 * the larger of 2 * 195 + 56 = 446 and 228 + 212 = 440, so 446.
 */
const TWO_ROW_PAGE_HEIGHT = Math.max(2 * scaleToScreen(195) + 56, ROW_HEIGHT + CARD_HEIGHT);

interface PaginationTypeItemListProps {
  items: ItemDto[];
  title: string;
  /** The seller of the items. The arrow opens the seller's page. */
  sellerInfo?: UserDto;
  divider?: boolean;
  /** Such as "16px 0px 32px 0px;". */
  padding?: string;
  amplitudeReferral?: EventProperties["screen"];
  blockId?: string;
  campaign?: string;
}

/** Recommended items on pages of two rows that are swiped horizontally. */
export const PaginationTypeItemList = memo(function PaginationTypeItemList(props: PaginationTypeItemListProps) {
  const { items, title, sellerInfo, divider = false, padding = "16px 0px 32px 0px;" } = props;
  const { width } = useWindowDimensions();
  const openSeller = useOpenSeller(title, sellerInfo);
  // Less than one full row shows nothing. This uses the fixed `screenWidth` and not `width`, to
  // agree with the page layout in `Pages`. It must stay below the hooks.
  if (items.length < cardsInRow(screenWidth)) return null;

  // With a seller the divider is thin and 40 narrower than the window, otherwise 8 high and of
  // full width. An empty title removes the header and with it the arrow to the seller.
  return (
    <>
      {divider && <Divider height={sellerInfo ? 2 : 8} width={sellerInfo ? width - 40 : width} />}
      <View style={parsePadding(padding)}>
        {title !== "" && <BlockHeader title={title} onMore={sellerInfo && openSeller} />}
        <Pages {...props} />
      </View>
    </>
  );
});

/**
 * Called with or without a seller, as a hook must be, but the returned function is only attached
 * to the arrow if there is a seller.
 */
function useOpenSeller(section: string, seller?: UserDto) {
  const logEvent = useLogEvent();
  const navigate = useTypeCastedNavigate();
  return () => {
    const screen = EnumAmplitudeReferral.ProductDetailPage;
    navigate(EnumScreenNames.ScreenSeller, { id: seller?.id, seller, screen });
    logEvent({ event_id: EnumBrazeEventIds.TapMoreItems, screen, section });
  };
}

function Pages({ items, title, amplitudeReferral, blockId, campaign }: PaginationTypeItemListProps) {
  const inRow = cardsInRow(screenWidth);
  // With three cards in a row a page holds six, so 14 items make pages of 6, 6 and 2, and 40 items
  // are cut to 30 and make five pages.
  const pages = useMemo(() => chunked(items.slice(0, MAX_ITEMS), 2 * inRow), [items, inRow]);
  // Set by `SwipedPages` and used only to highlight a dot.
  const [page, setPage] = useState(0);

  // The height is shared by all pages: with three in a row, three items use the low page and four
  // the high one. A single page has no dots, but their strip keeps its height. Pages and dots take
  // their first item's ID as key, so a repeated item could cause a clash.
  return (
    <>
      <SwipedPages
        width={screenWidth}
        height={items.length > inRow ? TWO_ROW_PAGE_HEIGHT : ONE_ROW_PAGE_HEIGHT}
        onPage={setPage}
      >
        {pages.map((cards) => (
          <View key={cards[0]?.id} style={styles.cards}>
            {cards.map((item) => (
              <View key={item.id} style={styles.cell}>
                <ItemListCard
                  item={item}
                  title={title}
                  listType="pagination"
                  amplitudeReferral={amplitudeReferral}
                  blockId={blockId}
                  campaign={campaign}
                />
              </View>
            ))}
          </View>
        ))}
      </SwipedPages>
      <View style={styles.dots} aria-hidden>
        {pages.length > 1 &&
          pages.map(([first], index) => (
            <View key={first?.id} style={[styles.dot, index === page && styles.activeDot]} />
          ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { paddingHorizontal: 16, flexDirection: "row", flexWrap: "wrap" },
  cell: { height: ROW_HEIGHT },
  dots: { flexDirection: "row", justifyContent: "center", gap: 8, height: 6, marginTop: 24 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.gray.gray400 },
  activeDot: { backgroundColor: colors.gray.gray900 },
});
