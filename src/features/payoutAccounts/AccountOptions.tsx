import graphqlClient from "@/api/graphql/client";
import {
  USER_DELETE_SETTLEMENT_METHOD,
  USER_LIST_SETTLEMENT_METHODS,
  USER_SET_DEFAULT_SETTLEMENT,
} from "@/api/graphql/documents/settlement";
import { sendError } from "@/api/graphql/errorReports";
import { readServerError } from "@/api/serverError";
import { targetAccountVar } from "@/state/person/myPage";
import type { SettlementMethod } from "@/state/person/userRecord";
import { colors } from "@/tokens/colors";
import { toastAfterSheet } from "@/ui/popup/bottomModal/toastAfterSheet";
import type { BottomModalProps } from "@/ui/popup/contents";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/popup/sheet/actions";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Every list of accounts on the screens is drawn from the cached answer. */
function replaceAccounts(userListSettlementMethods: SettlementMethod[] = []) {
  graphqlClient.writeQuery({ query: USER_LIST_SETTLEMENT_METHODS, data: { userListSettlementMethods } });
}

async function setDefaultAccount(settlementMethodId: string) {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_SET_DEFAULT_SETTLEMENT,
      variables: { settlementMethodId },
    });
    replaceAccounts(data?.userSetDefaultSettlement);
    toastAfterSheet("기본 정산 계좌가 변경되었습니다.");
  } catch (error) {
    sendError("userSetDefaultSettlement", error);
  }
}

async function deleteAccount(settlementMethodId: string) {
  try {
    const { data } = await graphqlClient.mutate({
      mutation: USER_DELETE_SETTLEMENT_METHOD,
      variables: { settlementMethodId },
    });
    replaceAccounts(data?.userDeleteSettlementMethod);
    toastAfterSheet("계좌가 삭제되었습니다.");
  } catch (error) {
    sendError("userDeleteSettlementMethod", error);
    handleOpenToastMessage(readServerError(error).message || "계좌를 삭제하지 못했습니다. 잠시 후 다시 시도해주세요.");
  }
}

/** What can be done with the payout account whose menu was opened. */
export function AccountOptions({ closeThen }: BottomModalProps) {
  const account = targetAccountVar();
  if (!account) return null;
  const { id, isDefault } = account;

  return (
    <BottomSheetCTAList>
      {!isDefault && (
        <BottomSheetCTA
          btnName="기본 정산 계좌로 설정하기"
          marginBottom={10}
          onPress={closeThen(() => setDefaultAccount(id))}
        />
      )}
      <BottomSheetCTA btnName="삭제하기" btnColor={colors.red.red800} onPress={closeThen(() => deleteAccount(id))} />
    </BottomSheetCTAList>
  );
}
