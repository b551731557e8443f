import { useReactiveVar } from "@apollo/client/react";
import { useMemo, useState } from "react";
import { useCouriers } from "@/features/couriers/couriers";
import type { Order } from "@/features/orders/order";
import {
  defaultInspectionPurchase,
  defaultNormalPurchase,
  inspectionSteps,
  normalSteps,
} from "@/features/orders/progress/steps";
import { trackingAddress } from "@/features/orders/progress/tracking";
import { openAddress } from "@/platform/links";
import { userVar } from "@/state/user/session";

const bars = {
  normal: { waiting: defaultNormalPurchase, stepsOf: normalSteps },
  inspection: { waiting: defaultInspectionPurchase, stepsOf: inspectionSteps },
};

/**
 * Returns the steps of an order with a delivery. Waits for the couriers, because the tracking links need their names.
 */
export function useParcelBar(purchase: Order, bar: keyof typeof bars) {
  const { couriers } = useCouriers();
  const isBuyer = useReactiveVar(userVar)?.id === purchase.buyer?.id;
  const { waiting, stepsOf } = bars[bar];

  const [steps, setSteps] = useState(waiting);
  const hasCouriers = couriers !== undefined;
  const chosen = useMemo(
    () => (hasCouriers ? stepsOf(purchase, isBuyer ? "buyer" : "seller") : undefined),
    [hasCouriers, stepsOf, purchase, isBuyer],
  );
  if (chosen && chosen !== steps) setSteps(chosen);

  const searchInvoice = () => void openAddress(trackingAddress(purchase, bar, couriers)).catch(() => undefined);
  return { steps, isBuyer, searchInvoice };
}
