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
  FreeFeeLine,
  GrayBoxContainer,
  InspectionFeeLine,
  PriceLine,
} from "@/features/consignment/cards/blocks";
import { awaitsPhotos, isBoughtOut, isBuyoutOpen, isOnSale, isSold } from "@/features/consignment/rules/facts";
import { moneyFormat } from "@/features/consignment/rules/money";
import type { RequestedItem, RequestProps } from "@/features/consignment/service/requestedItem";
import { DIDIRERUD_REGISTRATION } from "@/navigation/links/webPages";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { toThumbnail } from "@/ui/format/image";
import { getDateParts } from "@/ui/format/time";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";
import { ServerImage } from "@/ui/picture/ServerImage";

const PICTURE_SIZE = 72;

interface CardPartProps {
  request: RequestedItem;
}

/** Price, fees and date of a sale that the seller has agreed to. The children are the card's buttons. */
export function CardHalfSettle({ request, children }: PropsWithChildren<CardPartProps>) {
  // After the three months of sale, the buyout offer is no longer valid, but the data still contains it.
  const hasSalePeriodEnded = request.status === Status.Expired || request.status === Status.Extend;
  return (
    <GrayBoxContainer>
      {isBoughtOut(request) ? <BuyoutFigures request={request} /> : <ConsignmentFigures request={request} />}
      {isBuyoutOpen(request) && !hasSalePeriodEnded && <ConsignmentNote />}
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

function ItemPageButton({ request }: CardPartProps) {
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

function formatAgreementDate({ firstSettlementConcludedAt }: RequestedItem): string {
  if (!firstSettlementConcludedAt) return "";
  const { year, month, day } = getDateParts(firstSettlementConcludedAt);
  return `${year}. ${month}. ${day}`;
}

function BuyoutFigures({ request }: CardPartProps) {
  return (
    <>
      <PriceLine label="판매가" price={request.buyoutCost?.amount.toKRWon ?? ""} />
      <InspectionFeeLine price={request.item?.price} />
      <FreeFeeLine label="위탁 수수료" fee="차등 적용" />
      <FactLine label="매입확정 날짜" value={formatAgreementDate(request)} />
    </>
  );
}

function ConsignmentFigures({ request }: CardPartProps) {
  const price = request.item?.price ?? 0;
  return (
    <View style={styles.row}>
      <Picture request={request} />
      <View style={styles.figures}>
        <PriceLine label={awaitsPhotos(request) ? "위탁 견적" : "판매가"} price={`${moneyFormat(price)}원`} />
        <InspectionFeeLine price={price} />
        <FactLine label="위탁 수수료" value={`${request.commissionPercentage ?? 0}%`} />
        <FactLine label="판매확정 날짜" value={formatAgreementDate(request)} />
      </View>
    </View>
  );
}

function getOverlayText(request: RequestedItem): string | undefined {
  if (isSold(request)) return "판매\n완료";
  return request.status === Status.Expired ? "종료" : undefined;
}

function Picture({ request }: CardPartProps) {
  const url = request.item?.thumbnailImage?.urlW1XH1;
  const overlay = getOverlayText(request);
  return (
    <View style={styles.picture}>
      {url ? (
        <ServerImage source={toThumbnail(url, { w: 300, h: 300, q: 100, f: "webp" })} style={styles.picture} />
      ) : (
        <ImgSymbolPlaceholder width={PICTURE_SIZE} />
      )}
      {overlay && (
        <View style={styles.overlay}>
          <Text style={styles.overlayText}>{overlay}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 14 },
  figures: { flex: 1, gap: 6 },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE, borderRadius: 2, overflow: "hidden" },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  overlayText: { ...appFontStyle.Body["13_SemiBold"], color: designColors.BW[0], textAlign: "center" },
});
