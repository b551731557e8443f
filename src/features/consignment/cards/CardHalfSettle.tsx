import { Image } from "expo-image";
import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { PbRequestedItemStatusEnum as Status } from "@/api/graphql/consignmentEnums";
import { ImgSymbolPlaceholder } from "@/assets/images/brand";
import {
  BoxButtons,
  ConsignmentNote,
  CustomButton,
  FactLine,
  GrayBoxContainer,
  InspectionFeeLine,
  PriceLine,
  WaivedLine,
} from "@/features/consignment/cards/blocks";
import { awaitsPhotographs, isBoughtOut, isBuyoutOpen, isOnSale, isSold } from "@/features/consignment/rules/facts";
import { moneyFormat } from "@/features/consignment/rules/money";
import type { RequestedItem, RequestProps } from "@/features/consignment/service/requestedItem";
import { DIDIRERUD_REGISTRATION } from "@/navigation/links/webPages";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { toThumbnail } from "@/ui/format/image";
import { partsOf } from "@/ui/format/time";
import { handleOpenToastMessage } from "@/ui/popup/toast";

const PICTURE = 72;

interface OfRequest {
  request: RequestedItem;
}

/** An item that the seller has agreed to sell: its price, its fees and the day. Children are its buttons. */
export function CardHalfSettle({ request, children }: PropsWithChildren<OfRequest>) {
  // An offer to buy that was never taken outlasts the three months in the record, but is made no more.
  const isPastItsTime = request.status === Status.Expired || request.status === Status.Extend;
  return (
    <GrayBoxContainer>
      {isBoughtOut(request) ? <BuyoutFigures request={request} /> : <ConsignmentFigures request={request} />}
      {isBuyoutOpen(request) && !isPastItsTime && <ConsignmentNote />}
      {children && <BoxButtons>{children}</BoxButtons>}
    </GrayBoxContainer>
  );
}

export function CardOnSale({ commissionItem: request }: RequestProps) {
  return (
    <CardHalfSettle request={request}>{!isBoughtOut(request) && <ItemPageButton request={request} />}</CardHalfSettle>
  );
}

export function CardSettled({ commissionItem: request }: RequestProps) {
  const navigate = useTypeCastedNavigate();
  return (
    <CardHalfSettle request={request}>
      {!isBoughtOut(request) && <ItemPageButton request={request} />}
      <CustomButton
        buttonText="추가 판매하기"
        onPress={() => navigate("ScreenCommonWebView", { path: DIDIRERUD_REGISTRATION })}
      />
    </CardHalfSettle>
  );
}

function ItemPageButton({ request }: OfRequest) {
  const { goProductDetailScreen } = useCardHalfSettle(request);
  return <CustomButton border buttonText="상품 상세페이지" onPress={goProductDetailScreen} />;
}

function useCardHalfSettle(request: RequestedItem) {
  const navigate = useTypeCastedNavigate();

  function goProductDetailScreen() {
    const isListed = isOnSale(request) || isSold(request) || request.status === Status.RestSettle;
    if (!request.item || !isListed) return handleOpenToastMessage("상품 업로드 예정입니다");
    navigate("ScreenProductDetail", { id: request.item.id, screen: EnumAmplitudeReferral.DidiRerud });
  }

  return { goProductDetailScreen };
}

function agreedOn({ firstSettlementConcludedAt }: RequestedItem): string {
  if (!firstSettlementConcludedAt) return "";
  const { year, month, day } = partsOf(firstSettlementConcludedAt);
  return `${year}. ${month}. ${day}`;
}

function BuyoutFigures({ request }: OfRequest) {
  return (
    <>
      <PriceLine label="판매가" price={request.buyoutCost?.amount.toKRWon ?? ""} />
      <InspectionFeeLine price={request.item?.price} />
      <WaivedLine label="위탁 수수료" fee="차등 적용" />
      <FactLine label="매입확정 날짜" value={agreedOn(request)} />
    </>
  );
}

function ConsignmentFigures({ request }: OfRequest) {
  const price = request.item?.price ?? 0;
  return (
    <View style={styles.row}>
      <Picture request={request} />
      <View style={styles.figures}>
        <PriceLine label={awaitsPhotographs(request) ? "위탁 견적" : "판매가"} price={`${moneyFormat(price)}원`} />
        <InspectionFeeLine price={price} />
        <FactLine label="위탁 수수료" value={`${request.commissionPercentage ?? 0}%`} />
        <FactLine label="판매확정 날짜" value={agreedOn(request)} />
      </View>
    </View>
  );
}

function veilOf(request: RequestedItem): string | undefined {
  if (isSold(request)) return "판매\n완료";
  return request.status === Status.Expired ? "종료" : undefined;
}

function Picture({ request }: OfRequest) {
  const address = request.item?.thumbnailImage?.urlW1XH1;
  const veil = veilOf(request);
  return (
    <View style={styles.picture}>
      {address ? (
        <Image source={toThumbnail(address, { w: 300, h: 300, q: 100, f: "webp" })} style={styles.picture} />
      ) : (
        <ImgSymbolPlaceholder width={PICTURE} />
      )}
      {veil && (
        <View style={styles.veil}>
          <Text style={styles.veilText}>{veil}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 14 },
  figures: { flex: 1, gap: 6 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 2, overflow: "hidden" },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  veilText: { ...appFontStyle.Body["13_SemiBold"], color: colors.BW[0], textAlign: "center" },
});
