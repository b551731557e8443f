/*
 * Offers the actions on one payout account: making it the default, unless it already is, and
 * deleting it. Each press goes through `closeThen` to a handler that calls the account book, which
 * sends the change and updates the cached list. A toast confirms a success.
 */
import { useState } from "react";
import { sendError } from "@/api/graphql/errorReports";
import { deleteAccount, setDefaultAccount } from "@/features/payoutAccounts/accountBook";
import { targetAccountVar } from "@/state/user/myPage";
import { colors } from "@/tokens/colors";
import { showToastAfterSheet } from "@/ui/overlay/bottomModal/showToastAfterSheet";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { showFailureToast } from "@/ui/overlay/popup/showFailure";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";

async function makeDefault(id: string) {
  // `setDefaultAccount` handles its own errors and returns false, so this needs no catch.
  if (await setDefaultAccount(id)) showToastAfterSheet("기본 정산 계좌가 변경되었습니다.");
}

async function remove(id: string) {
  // `deleteAccount` rejects on failure, so the report and the toast belong here.
  try {
    await deleteAccount(id);
    showToastAfterSheet("계좌가 삭제되었습니다.");
  } catch (error) {
    sendError("userDeleteSettlementMethod", error);
    showFailureToast(error, "계좌를 삭제하지 못했습니다. 잠시 후 다시 시도해주세요.");
  }
}

/** The actions for the payout account in `targetAccountVar`. */
export function AccountOptions({ closeThen }: BottomModalProps) {
  // The initializer runs once, so the sheet keeps its account even if `targetAccountVar` changes
  // while it is shown.
  const [account] = useState(() => targetAccountVar());
  if (!account) return null;
  const { id, isDefault } = account;

  return (
    <BottomSheetCTAList>
      {!isDefault && (
        <BottomSheetCTA
          btnName="기본 정산 계좌로 설정하기"
          marginBottom={10}
          onPress={closeThen(() => makeDefault(id))}
        />
      )}
      <BottomSheetCTA btnName="삭제하기" btnColor={colors.red.red800} onPress={closeThen(() => remove(id))} />
    </BottomSheetCTAList>
  );
}
