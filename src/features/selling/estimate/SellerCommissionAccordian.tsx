import { useQuery, useReactiveVar } from "@apollo/client/react";
import { memo, useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";
import { IS_FIRST_SELL_BENEFIT } from "@/api/graphql/documents/sellingItem";
import { loadUntilDone } from "@/api/recovery";
import { IconInfo14Gray } from "@/assets/icons/notices";
import {
  type CommissionResult,
  commissionInputOf,
  commissionResultVar,
  estimateSettlement,
} from "@/features/selling/estimate/commission";
import { FolderContainer } from "@/features/selling/estimate/FolderContainer";
import { firstInspectedStatement, firstPlainStatement, generalStatement } from "@/features/selling/estimate/statements";
import { useDraft } from "@/state/selling/draft";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Tooltip } from "@/ui/tooltip/Tooltip";

/** The estimated settlement for the entered price. */
export const SellerCommissionAccordian = memo(function SellerCommissionAccordian() {
  const { result, isFirstSale } = useSellerCommissionAccordian();
  return (
    <View style={styles.box}>
      {isFirstSale ? <FirstInspectionSellerCommisionBenefitsCase result={result} /> : <GeneralCase result={result} />}
    </View>
  );
});

function useSellerCommissionAccordian() {
  const categoryId = useDraft((draft) => commissionInputOf(draft).categoryId);
  const designerId = useDraft((draft) => commissionInputOf(draft).designerId);
  const itemId = useDraft((draft) => commissionInputOf(draft).itemId);
  const priceAmount = useDraft((draft) => commissionInputOf(draft).priceAmount);
  const productId = useDraft((draft) => commissionInputOf(draft).productId);
  const benefit = useQuery(IS_FIRST_SELL_BENEFIT, {
    variables: { itemId },
    fetchPolicy: "network-only",
    skip: !itemId,
  });

  useEffect(() => {
    if (!priceAmount) return;
    return loadUntilDone(() => estimateSettlement({ categoryId, designerId, itemId, priceAmount, productId }));
  }, [categoryId, designerId, itemId, priceAmount, productId]);

  return { result: useReactiveVar(commissionResultVar), isFirstSale: benefit.data?.isFirstSellBenefitTarget };
}

interface CaseProps {
  result: CommissionResult;
}

const GeneralCase = memo(function GeneralCase({ result }: CaseProps) {
  return <FolderContainer lead={<Heading result={result} />} statement={generalStatement(result)} />;
});

function FirstInspectionSellerCommisionBenefitsCase({ result }: CaseProps) {
  const signedUpAt = useReactiveVar(userVar)?.createdAt ?? Date.now();
  return (
    <>
      <Heading result={result} />
      <FolderContainer title="정품검수거래 시" statement={firstInspectedStatement(result, signedUpAt)} />
      <FolderContainer title="일반거래, 직거래 시" statement={firstPlainStatement(result)} />
    </>
  );
}

function Heading({ result }: CaseProps) {
  const help = `거래 중개, 고객센터 운영 등 제반 서비스 이용에 따른 판매 수수료(${result.commissionRate}%)를 제외한 예상 정산 금액입니다. (VAT 별도)`;
  return (
    <View style={styles.heading}>
      <Text style={styles.title}>정산 금액</Text>
      <Tooltip title={help} tooltipAlignment="start" reach={{ top: 15, right: 15, bottom: 15, left: 40 }}>
        <IconInfo14Gray />
      </Tooltip>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 12,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: colors.gray.gray100,
  },
  heading: { height: 44, flexDirection: "row", alignItems: "center", gap: 4 },
  title: { ...fonts.label.semiBold14, color: colors.gray.gray900 },
});
