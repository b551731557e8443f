/*
 * Supplies the payout account screen with its list and actions. The first list comes from the
 * network, and later reads prefer the cache, so the lists that the account book writes appear
 * without a new request. An effect copies each list into the user state and opens the registration
 * if the first one is empty.
 */
import { useQuery } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { USER_LIST_SETTLEMENT_METHODS } from "@/api/graphql/documents/settlement";
import { EnumScreenNames } from "@/config/screenNames";
import { useIsInFront } from "@/routes/useIsInFront";
import { useOpenerName } from "@/routes/useOpenerName";
import { setPayoutAccount } from "@/state/selling/sellInfo";
import { targetAccountVar } from "@/state/user/myPage";
import { handleUserVarSettlementMethods, userVar } from "@/state/user/session";
import type { SettlementMethod } from "@/state/user/userRecord";
import { useGoBack } from "@/ui/header/useGoBack";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

const register = () => handleOpenBottomModal("AccountAdd");

function openOptions(account: SettlementMethod) {
  // Must come before the sheet opens, because the sheet reads the account once, at its first
  // render.
  targetAccountVar(account);
  handleOpenBottomModal("AccountOption");
}

export function useMyAccount() {
  const isChoosing = useOpenerName().includes(EnumScreenNames.ScreenSellInfo);
  const goBack = useGoBack();
  const { data, loading, error, refetch } = useQuery(USER_LIST_SETTLEMENT_METHODS, {
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  const accounts = data?.userListSettlementMethods;

  const isInFront = useIsInFront();
  const isFirstAnswer = useRef(true);
  useEffect(() => {
    if (!accounts || !userVar()) return;
    handleUserVarSettlementMethods(accounts);
    // Only the first list counts, so deleting the last account later does not open the
    // registration.
    if (isFirstAnswer.current && accounts.length === 0 && isInFront()) register();
    isFirstAnswer.current = false;
  }, [accounts, isInFront]);

  function choose(account: SettlementMethod) {
    setPayoutAccount(account, { isPicked: true });
    goBack();
  }

  // `hasFailed` needs an error and no list, so a failed reload does not put a notice above
  // accounts that are already shown.
  return {
    accounts: accounts ?? [],
    loading,
    hasFailed: error !== undefined && !accounts,
    reload: () => refetch().catch(() => undefined),
    choose: isChoosing ? choose : undefined,
    openOptions,
    register,
  };
}
