/*
 * Holds the state and the rules of the form for a new payout account. It loads the banks, keeps
 * the input in one object and saves it through `createAccount`. After a success the sheet closes
 * if it still shows what was saved. After a failure it stays open, and `explainRefusedAccount`
 * chooses the message.
 */
import { useState } from "react";
import { BANK_ACCOUNT_LIST } from "@/api/graphql/documents/settlement";
import type { BankAccountTypeEnum } from "@/api/graphql/enums";
import { sendError } from "@/api/graphql/errorReports";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import { isMessageForUser, readServerError } from "@/api/serverError";
import { createAccount } from "@/features/payoutAccounts/accountBook";
import { profileGlobalTimeVar } from "@/state/user/myPage";
import { loadingOff, loadingOn, userVar } from "@/state/user/session";
import { getBanks } from "@/ui/format/banks";
import { handleCloseBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { useIsLayerOpen } from "@/ui/overlay/layer/useLayer";
import { closePopup, EnumPopupCategory, openPopup } from "@/ui/overlay/popup/centerPopup";
import { openSignInIfNeeded, showFailurePopup } from "@/ui/overlay/popup/showFailure";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

interface AccountValues {
  bank?: { label: string; value: BankAccountTypeEnum };
  bankAccountNumber: string;
  bankAccountHolder: string;
  isDefault: boolean;
}

export function useAccountRegistration() {
  const { data, error: banksError, refetch } = useNetworkAwareQuery(BANK_ACCOUNT_LIST);
  const banks = data?.userListBankAccountTypesForSettlement.map(({ name, type }, id) => ({
    id,
    label: name,
    value: type,
  }));
  // The default is preselected if the user's stored list is empty or absent, so a first account
  // becomes the default unless the user unticks it.
  const [values, setValues] = useState<AccountValues>(() => ({
    bankAccountNumber: "",
    bankAccountHolder: "",
    isDefault: !userVar()?.settlementMethods?.length,
  }));
  const { bank, bankAccountNumber, bankAccountHolder, isDefault } = values;

  const isOpen = useIsLayerOpen();
  // Compares the objects, not their fields. Typing a digit and removing it again therefore counts
  // as a change and keeps the sheet open.
  const isUnchanged = useStableCallback((saved: AccountValues) => saved === values);

  const [save] = useSendOnce(async () => {
    if (!bank) return;
    profileGlobalTimeVar(Date.now());
    // `||` also replaces an empty name with the holder.
    const name = userVar()?.name || bankAccountHolder;
    const bankAccountType = getBanks(bank.label, bank.value);
    loadingOn();
    try {
      // `loadingOff` runs after success and failure alike, before the sheet closes or an error is
      // explained.
      await createAccount({ name, bankAccountType, bankAccountHolder, bankAccountNumber }, { isDefault }).finally(
        loadingOff,
      );
      // The user may have closed the sheet or edited the form during the request. In both cases
      // the sheets are left alone.
      if (isOpen() && isUnchanged(values)) handleCloseBottomModal();
    } catch (error) {
      sendError("userCreateSettlementMethod", error);
      explainRefusedAccount(error);
    }
  });

  return {
    banks: banks ?? [],
    haveBanksFailed: Boolean(banksError),
    reloadBanks: () => refetch().catch(() => undefined),
    values,
    // Merging into `before` keeps both of two changes made before the next render.
    change: (fields: Partial<AccountValues>) => setValues((before) => ({ ...before, ...fields })),
    canSave: bank !== undefined && bankAccountNumber !== "" && bankAccountHolder !== "",
    save,
  };
}

/**
 * The order matters: a needed sign-in comes first and ends the handling, then the server's own
 * message if it is meant for the user, and the general text only as the last resort.
 */
function explainRefusedAccount(error: unknown) {
  if (openSignInIfNeeded(error)) return;
  const { title, message } = readServerError(error);
  if (isMessageForUser(error)) {
    openPopup({
      open: true,
      category: EnumPopupCategory.Popup,
      title,
      subTitle: message,
      okText: "확인",
      action: closePopup,
    });
    return;
  }
  showFailurePopup(error, "계좌 정보를 조회할 수 없습니다.", "은행 및 계좌번호를 정확히 입력 후\n다시 시도해 주세요.");
}
