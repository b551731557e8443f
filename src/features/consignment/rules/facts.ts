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

type RequestCheck = (request: RequestedItem) => boolean;

function offers(type: NonNullable<RequestedItem["proposalTypes"]>[number]): RequestCheck {
  return ({ proposalTypes }) => proposalTypes?.includes(type) ?? false;
}

export const offersConsignment = offers(PbRequestedItemProposalTypeEnum.Consignment);
export const offersBuyout = offers(PbRequestedItemProposalTypeEnum.Buyout);

/** VESK has offered to buy the item, and the seller has not answered yet. */
export const isBuyoutOpen: RequestCheck = ({ buyoutStatus }) =>
  buyoutStatus === PbRequestedItemBuyoutStatusEnum.Requested;
export const isBoughtOut: RequestCheck = ({ buyoutStatus }) =>
  buyoutStatus === PbRequestedItemBuyoutStatusEnum.Confirmed;

/** The request was canceled because a deadline passed. */
export const isCanceledByDeadline: RequestCheck = ({ canceledReason }) =>
  canceledReason === PbRequestedItemCanceledReasonEnum.Expired;
export const hasExtensionExpired: RequestCheck = ({ canceledExpiredReason }) =>
  canceledExpiredReason === PbRequestedItemCanceledExpiredReasonEnum.ExtensionExpired;
/** The extended sale has also ended, and the item will be returned. */
export const isExtensionOver: RequestCheck = (request) => isCanceledByDeadline(request) && hasExtensionExpired(request);

export const awaitsPhotos: RequestCheck = ({ item }) => item?.status === PbPdItemStatusEnum.Draft;
export const isOnSale: RequestCheck = ({ item }) => item?.status === PbPdItemStatusEnum.Published;
export const isSold: RequestCheck = ({ item }) =>
  item?.status === PbPdItemStatusEnum.Sold || item?.status === PbPdItemStatusEnum.Paid;

/** Why the item failed its inspection. Empty if it did not fail. */
export const inspectionRemark = ({ inspection }: RequestedItem) =>
  inspection?.inspectionReport?.reportEtc?.content ?? "";

/** "S 상태 최상". Empty before the second inspection, because only that one sets a grade. */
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
