import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import {
  AddMethodTile,
  FirstMethodTile,
  MethodTile,
  MethodTileSkeleton,
  TILE_HEIGHT,
  TILE_STEP,
  TILE_WIDTH,
} from "@/features/checkout/methods/methodTiles";
import { PurchaseVeskPayPromotion } from "@/features/checkout/methods/PurchaseVeskPayPromotion";
import { isRegistered, methodsRequestVar } from "@/features/payment/brandPay/methods";
import { useAddMethod } from "@/features/payment/brandPay/useAddMethod";
import { brandPayInstallments, labelOf } from "@/features/payment/installments";
import {
  areMethodsLoaded,
  type BrandPayTile,
  handleClearSelectVeskPayMethod,
  handleSelectVeskPayInstallment,
  handleSelectVeskPayMethod,
  veskPayPaymentMethodsVar,
} from "@/state/buying/brandPay";
import type { Purchase } from "@/state/buying/checkout";
import { usePageVar, useRunInPage } from "@/state/pageVar";
import { screenWidth } from "@/tokens/screenSize";
import { SwipedPages } from "@/ui/carousel/SwipedPages";
import { Dropdown } from "@/ui/overlay/dropdown/Dropdown";

/** Shows the buyer's cards and bank accounts in a carousel. The one in the center is charged. */
export function PurchaseVeskPay({ purchase }: { purchase: Purchase }) {
  const methods = usePageVar(veskPayPaymentMethodsVar);
  const { hasFailed } = usePageVar(methodsRequestVar);
  const [selected] = methods.selectedVeskPayMethods;
  const installments = selected ? brandPayInstallments(selected) : [];
  const promotions = methods.promotionSortedCardListGroupByCardType[selected?.cardType ?? ""];
  const addMethod = useAddMethod();
  const logEvent = useLogEvent();

  function add() {
    logEvent({ event_id: EnumBrazeEventIds.ViewAddCardPopup });
    addMethod();
  }

  return (
    <View style={styles.block}>
      {methods.veskPayMethods.some(isRegistered) ? (
        <MethodCarousel tiles={methods.veskPayMethods} onAdd={add} />
      ) : (
        !hasFailed && (areMethodsLoaded(methods) ? <FirstMethodTile onPress={add} /> : <MethodTileSkeleton />)
      )}
      <View style={styles.details}>
        {installments.length > 0 && (
          <Dropdown
            virtualAccount
            datas={installments}
            placeholder="할부를 선택해주세요"
            selectedValue={labelOf(installments, selected?.installmentPeriod)}
            setSelectedValue={({ value }) => handleSelectVeskPayInstallment(value)}
          />
        )}
        {promotions && <PurchaseVeskPayPromotion selectedDiscountCardPromotions={promotions} purchase={purchase} />}
      </View>
    </View>
  );
}

function MethodCarousel({ tiles, onAdd }: { tiles: BrandPayTile[]; onAdd: () => void }) {
  const [chosen, setChosen] = useState({ index: 0, id: tiles[0]?.id });
  // Cards can be added or deleted on another page. A new card takes the place of the tile that adds it.
  const indexOfCard = chosen.id ? tiles.findIndex(({ id }) => id === chosen.id) : -1;
  const index = indexOfCard < 0 ? Math.min(chosen.index, tiles.length - 1) : indexOfCard;
  const selected = tiles[index];
  const runInPage = useRunInPage();

  useEffect(() => {
    if (selected) runInPage(() => handleSelectVeskPayMethod(selected));
    return () => runInPage(handleClearSelectVeskPayMethod);
  }, [selected, runInPage]);

  return (
    <SwipedPages
      key={tiles.map(({ id }) => id).join()}
      initialPage={index}
      loops={false}
      width={TILE_STEP}
      height={TILE_HEIGHT}
      inset={(screenWidth - TILE_STEP) / 2}
      style={styles.window}
      onPage={(page) => setChosen({ index: page, id: tiles[page]?.id })}
    >
      {tiles.map((tile) => (
        <View key={tile.id ?? "add"} style={styles.slot}>
          {isRegistered(tile) ? <MethodTile method={tile} /> : <AddMethodTile onPress={onAdd} />}
        </View>
      ))}
    </SwipedPages>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: "center", gap: 12, paddingTop: 4, paddingBottom: 10 },
  window: { width: screenWidth },
  slot: { alignItems: "center" },
  details: { width: TILE_WIDTH, gap: 10 },
});
