import {
  PbInspectionReportConditionEnum,
  PbInspectionReportTypeEnum,
  PbPdItemStatusEnum,
  PbRequestedItemBuyoutStatusEnum,
  PbRequestedItemCanceledExpiredReasonEnum,
  PbRequestedItemCanceledReasonEnum,
  PbRequestedItemProposalTypeEnum,
} from "@/api/graphql/consignmentEnums";
import { ItemConditionLabels } from "@/features/conditions/labels";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";

type Fact = (request: RequestedItem) => boolean;

function offers(type: NonNullable<RequestedItem["proposalTypes"]>[number]): Fact {
  return ({ proposalTypes }) => proposalTypes?.includes(type) ?? false;
}

export const offersConsignment = offers(PbRequestedItemProposalTypeEnum.Consignment);
export const offersBuyout = offers(PbRequestedItemProposalTypeEnum.Buyout);

/** The operator's offer to buy the item stands. */
export const isBuyoutOpen: Fact = ({ buyoutStatus }) => buyoutStatus === PbRequestedItemBuyoutStatusEnum.Requested;
export const isBoughtOut: Fact = ({ buyoutStatus }) => buyoutStatus === PbRequestedItemBuyoutStatusEnum.Confirmed;

/** A deadline ended the request. */
export const hasLapsed: Fact = ({ canceledReason }) => canceledReason === PbRequestedItemCanceledReasonEnum.Expired;
export const ranThroughExtension: Fact = ({ canceledExpiredReason }) =>
  canceledExpiredReason === PbRequestedItemCanceledExpiredReasonEnum.ExtensionExpired;
/** The longer sale has ended too, and the item goes back. */
export const isExtensionOver: Fact = (request) => hasLapsed(request) && ranThroughExtension(request);

export const awaitsPhotographs: Fact = ({ item }) => item?.status === PbPdItemStatusEnum.Draft;
export const isOnSale: Fact = ({ item }) => item?.status === PbPdItemStatusEnum.Published;
export const isSold: Fact = ({ item }) =>
  item?.status === PbPdItemStatusEnum.Sold || item?.status === PbPdItemStatusEnum.Paid;

/** Why the item failed its inspection; empty when it did not. */
export const inspectionRemark = ({ inspection }: RequestedItem) =>
  inspection?.inspectionReport?.reportEtc?.content ?? "";

/** "S 상태 최상". Only the second inspection gives a grade. */
export function gradeText({ inspection }: RequestedItem): string {
  const report = inspection?.inspectionReport;
  if (report?.type !== PbInspectionReportTypeEnum.SecondInspection) return "";
  return `${report.condition} ${getConditionTextSpace(report.condition)}`;
}

const { Ss, S, A, B, V } = PbInspectionReportConditionEnum;
const namedGrades: readonly string[] = [Ss, S, A, B, V];

function getConditionTextSpace(grade: PbInspectionReportConditionEnum): string {
  return namedGrades.includes(grade) ? ItemConditionLabels[grade] : "";
}
