import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar } from "@/state/person/session";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/popup/bottomModal";

export const hasAgreedToBrandPay = () =>
  Boolean(isUserAgreedBrandPayTermsVar() || userVar()?.userAgreedBrandPayTermsAt);

/** Leads to the page that registers a card or an account; the first time, by way of its terms. */
export function useAddMethod() {
  const navigate = useTypeCastedNavigate();
  return () => {
    if (hasAgreedToBrandPay()) navigate(EnumScreenNames.ScreenPurchaseBrandPay);
    else handleOpenBottomModal(EnumBottomModalCategory.PaymentTerms);
  };
}
