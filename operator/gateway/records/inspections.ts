/*
 * Builds the inspection report of an item from its images, its product details and the state of
 * the inspection. The status selects the stage, the steps listed and the moment at which the
 * elapsed time stops.
 */
import type { PartOf } from "@/api/gateway/codec";
import {
  type BuyingOperationsInspectionReportResult,
  BuyingOperationsInspectionReportResult_InspectionResultStatus as Stage,
  BuyingOperationsInspectionReportResult_ValueType as ValueType,
} from "@/api/protocol/buying";
import { imageAddress } from "../../world/images";
import { type Item, imagesOf } from "../../world/items";
import type { Purchase } from "../../world/purchases";
import type { World } from "../../world/world";
import { statusNumber } from "./items";

type Inspection = NonNullable<Purchase["inspection"]>;

const STAGES: Record<Inspection["status"], Stage> = {
  PENDING: Stage.ENTERED,
  COMPLETED: Stage.TOTAL_INSPECTION,
  CANCELED: Stage.DRAFT,
};

/**
 * A canceled inspection shows only the arrival, like a pending one. The appraisal step is dated
 * with `updatedAt`, so a later change to a completed inspection would move that date.
 */
function stepsOf({ status, isFake, createdAt, updatedAt }: Inspection) {
  const arrival = { title: "검수 센터 입고", createdAt };
  if (status !== "COMPLETED") return [arrival];
  return [arrival, { title: "정품 감정", createdAt: updatedAt, label: { value: isFake ? "가품" : "정품" } }];
}

export function inspectionReport(
  world: World,
  item: Item,
  inspection: Inspection,
): PartOf<BuyingOperationsInspectionReportResult> {
  // The first image doubles as the thumbnail, which is undefined for an item without images.
  const images = imagesOf(item).map((image) => ({ url: imageAddress(world.origin, image) }));
  // The time keeps running while the inspection is pending and then stays fixed: created at 1000
  // and updated at 61000 gives 60000 milliseconds.
  const until = inspection.status === "PENDING" ? Date.now() : inspection.updatedAt;
  return {
    thumbnail: images[0],
    productInfos: [
      { title: "브랜드", value: world.designers.get(item.designerId)?.localizedName },
      { title: "상품명", value: item.name },
      { title: "판매가", value: String(item.price), type: ValueType.NUMBER },
      { title: "구매 시기", value: item.whenToGetIt, type: ValueType.DATE },
    ],
    inspectionResult: {
      title: "검수 결과",
      inspections: stepsOf(inspection),
      status: STAGES[inspection.status],
      elapsedTime: until - inspection.createdAt,
    },
    inspectionImages: [{ category: "상품 사진", images }],
    status: statusNumber(item),
  };
}
