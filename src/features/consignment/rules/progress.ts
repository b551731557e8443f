import { PbRequestedItemStatusEnum as Status } from "@/api/graphql/consignmentEnums";
import { hasExtensionExpired, isCanceledByDeadline } from "@/features/consignment/rules/facts";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";

const ESTIMATING: readonly unknown[] = [Status.LabArrival, Status.Confirm];
const SELLING: readonly unknown[] = [
  Status.HalfSettle,
  Status.Sold,
  Status.RestRequest,
  Status.RestSettle,
  Status.Extend,
];
const ENDED: readonly unknown[] = [Status.Canceled, Status.Expired, Status.Deleted];

function stageOf(request: RequestedItem): 0 | 1 | 2 {
  if (ESTIMATING.includes(request.status)) return 1;
  if (!SELLING.includes(request.status) && !ENDED.includes(request.status)) return 0;
  return isCanceledByDeadline(request) && !hasExtensionExpired(request) ? 0 : 2;
}

/** The titles of a request's three steps, and the index of the current one. */
export function progressOf(request: RequestedItem) {
  const stage = stageOf(request);
  const estimate = request.status === Status.LabArrival ? "견적 확인중" : "견적";
  const sale = stage === 2 && ENDED.includes(request.status) ? "종료" : "판매";
  return { stage, titles: ["접수", estimate, sale] };
}
