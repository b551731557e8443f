import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { USER_GET_MY_INFO } from "@/api/graphql/documents/user";
import { appConfig } from "@/config/appConfig";
import { loadBrandPayMethods, methodsRequestVar } from "@/features/payment/brandPay/methods";
import { hasAgreedToBrandPay } from "@/features/payment/brandPay/useAddMethod";
import { readPageMessage } from "@/features/webView/page/pageMessage";
import { showAlert } from "@/platform/alert";
import type { PageMessage } from "@/platform/webView/types";
import { veskPayPaymentMethodsVar } from "@/state/buying/brandPay";
import { useOwnPageVar, useRunInPage } from "@/state/pageVar";
import { EnumBottomModalCategory, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

/** The server requires an amount to list payment methods. Any value works, because nothing is paid here. */
const ANY_AMOUNT = 50_000;

async function checkBrandPayMethods() {
  if (!(await loadBrandPayMethods(ANY_AMOUNT))) showAlert("잠시 후 다시 시도해주시기 바랍니다.");
}

/** Opens the page to manage registered cards and accounts, or its terms if the user has not agreed to them yet. */
export function useBrandPayManagement() {
  const [isOpen, setIsOpen] = useState(false);
  const runInPage = useRunInPage();
  // A checkout below this page keeps the cards' terms for its own amount, also if they are still loading.
  useOwnPageVar(veskPayPaymentMethodsVar);
  useOwnPageVar(methodsRequestVar);
  const { data } = useQuery(USER_GET_MY_INFO, { fetchPolicy: "network-only" });
  const address = appConfig.brandPayManage + (data?.userGetUser?.brandPayCustomerKey ?? "");

  function open() {
    if (hasAgreedToBrandPay()) setIsOpen(true);
    else handleOpenBottomModal(EnumBottomModalCategory.PaymentTerms);
  }

  function onMessage(message: PageMessage) {
    if (typeof readPageMessage(message, address).success !== "boolean") return;
    setIsOpen(false);
    void runInPage(checkBrandPayMethods);
  }

  return { isOpen, address, open, close: () => setIsOpen(false), onMessage };
}
