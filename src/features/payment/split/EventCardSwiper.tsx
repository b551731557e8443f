import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, Text } from "react-native";
import graphqlClient from "@/api/graphql/client";
import { ALL_BRANDPAY_CARD_PROMOTION_LIST } from "@/api/graphql/documents/brandPay";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { loadUntilDone } from "@/api/recovery";
import { largestOfEachCard, openPromotionPage } from "@/features/payment/brandPay/promotions";
import { allBrandPayCardPromotionVar } from "@/state/buying/brandPay";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { TextSwiper } from "@/ui/carousel/TextSwiper";
import { convertPriceNumberToKorean } from "@/ui/format/number";

function loadPromotions() {
  return graphqlClient
    .query({ query: ALL_BRANDPAY_CARD_PROMOTION_LIST, fetchPolicy: "network-only" })
    .then(({ data }) => allBrandPayCardPromotionVar(data?.userListBrandPayDiscountCardPromotions ?? null))
    .catch(reportAndRethrow(EnumResolverName.userListBrandPayPaymentMethods));
}

/** Shows the largest discount of each card, one after the other. */
export function EventCardSwiper() {
  useEffect(() => loadUntilDone(loadPromotions), []);
  const promotions = largestOfEachCard(useReactiveVar(allBrandPayCardPromotionVar) ?? []);
  if (promotions.length === 0) return null;

  return (
    <TextSwiper autoplay={promotions.length > 1} loop={promotions.length > 1}>
      {promotions.map(({ cardName, discountAmount }) => (
        <Text key={cardName} style={styles.text}>
          {`${cardName}카드 결제시 ${convertPriceNumberToKorean(discountAmount)}원 할인 적용 가능 `}
          <Text role="link" style={styles.link} onPress={() => openPromotionPage(cardName)}>
            자세히보기
          </Text>
        </Text>
      ))}
    </TextSwiper>
  );
}

const styles = StyleSheet.create({
  text: { ...fonts.bodyText.medium13, color: colors.white },
  link: { textDecorationLine: "underline" },
});
