import { EnumScreenNames } from "@/navigation/screenNames";
import { useTypeCastedNavigate } from "@/navigation/useTypeCastedNavigate";

/** Opens the buyer's page of an order. */
export function useMoveToScreenBuyInfoPage() {
  const navigate = useTypeCastedNavigate();
  return (purchaseId?: string) => {
    if (purchaseId) navigate(EnumScreenNames.ScreenBuyInfo, { purchaseId });
  };
}
