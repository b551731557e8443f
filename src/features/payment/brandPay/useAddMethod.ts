import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar } from "@/state/user/session";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

export const hasAgreedToBrandPay = () =>
  Boolean(isUserAgreedBrandPayTermsVar() || userVar()?.userAgreedBrandPayTermsAt);

/** Opens the page that registers a card or a bank account. The first time, it opens the terms instead. */
export function useAddMethod() {
  const navigate = useTypeCastedNavigate();
  return () => {
    if (hasAgreedToBrandPay()) navigate(EnumScreenNames.ScreenPurchaseBrandPay);
    else handleOpenBottomModal(EnumBottomModalCategory.PaymentTerms);
  };
}
