/*
 * Draws the list of payout accounts that `useMyAccount` provides. While it loads, a spinner
 * replaces both the list and the registration button. Afterwards each account gets a card, whose
 * press chooses the account and whose options open a sheet of actions.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { FloatingButtonRegistration } from "@/features/addresses/list/FloatingButtonRegistration";
import { MyPrivacyCard } from "@/features/addresses/list/MyPrivacyCard";
import { useMyAccount } from "@/features/payoutAccounts/useMyAccount";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { getKoreanBankName } from "@/ui/format/banks";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

/** The user's bank accounts for payouts. */
export function MyAccount() {
  const { accounts, loading, hasFailed, reload, choose, openOptions, register } = useMyAccount();

  // If the hook gives no `choose`, `choose && ...` passes undefined, so the card gets no press
  // handler. The failure notice stands above the list and does not replace it, so the button for a
  // new account stays available after a failed load.
  return (
    <VeskRootView>
      <HeaderCommon title="판매 정산 계좌" />
      {loading ? (
        <View style={styles.area}>
          <Spinner />
        </View>
      ) : (
        <>
          {hasFailed && <FailureNotice message="계좌를 불러오지 못했습니다." onRetry={reload} />}
          <ScrollView role="list">
            {accounts.map((account) => (
              <MyPrivacyCard
                key={account.id}
                title={getKoreanBankName(account.bankAccountType)}
                badge={account.isDefault ? "기본 정산 계좌" : undefined}
                lines={[account.bankAccountNumber]}
                footnote={account.bankAccountHolder}
                onPress={choose && (() => choose(account))}
                onPressOptions={() => openOptions(account)}
              />
            ))}
          </ScrollView>
          <FloatingButtonRegistration onClick={register} />
        </>
      )}
    </VeskRootView>
  );
}

/**
 * Without `flex: 1`, the area would shrink to the height of its content.
 */
const styles = StyleSheet.create({ area: { flex: 1 } });
