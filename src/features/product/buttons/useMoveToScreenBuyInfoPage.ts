import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

/** Opens the buyer's page of an order. */
export function useMoveToScreenBuyInfoPage() {
  const navigate = useTypeCastedNavigate();
  return (purchaseId?: string) => {
    if (purchaseId) navigate(EnumScreenNames.ScreenBuyInfo, { purchaseId });
  };
}
