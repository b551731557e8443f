import { Text } from "react-native";
import { Section, sectionStyles } from "@/features/orders/cards/Section";
import { isDirect } from "@/features/orders/order";
import { ADD_IN_TIME, CHANGE_IN_TIME, CHANGE_UNTIL_CONFIRMED } from "@/features/orders/seller/sections/notes";
import type { SoldPurchase } from "@/state/selling/sellInfo";
import { getKoreanBankName } from "@/ui/format/banks";
import { Shimmer } from "@/ui/loading/Shimmer";

const TITLE = "판매 정산 계좌";

export type BankList = readonly { type: string; name: string }[];

interface Account {
  bankAccountType: string;
  bankAccountNumber: string;
  bankAccountHolder: string;
}

function AccountLines({ bank, account }: { bank: string; account: Account }) {
  return (
    <>
      <Text style={sectionStyles.name}>{bank}</Text>
      <Text style={sectionStyles.line}>{`${account.bankAccountNumber} ${account.bankAccountHolder}`}</Text>
    </>
  );
}

const skeleton = [
  { x: 0, y: 0, width: 200, height: 14 },
  { x: 0, y: 36, width: 72, height: 16 },
  { x: 0, y: 60, width: 168, height: 16 },
];

export function FormSellInfoAccountSkeleton() {
  return (
    <Section title={TITLE}>
      <Shimmer width={200} height={84} blocks={skeleton} />
    </Section>
  );
}

/** Shows the account that the server has stored for the sale. */
export function FormSellInfoAccount(props: { settlementMethod?: Account | null; bankList: BankList }) {
  const { settlementMethod, bankList } = props;
  const bank = bankList.find(({ type }) => type === settlementMethod?.bankAccountType);
  if (!settlementMethod || !bank) return null;
  return (
    <Section title={TITLE}>
      <AccountLines bank={bank.name} account={settlementMethod} />
    </Section>
  );
}

interface ChoosingProps {
  purchase: SoldPurchase;
  onPick: () => void;
}

const addingNotes: Partial<Record<string, string>> = { DIRECT: CHANGE_UNTIL_CONFIRMED, DELIVERY: ADD_IN_TIME };

export function FormSellInfoAccountAdd({ purchase, onPick }: ChoosingProps) {
  return (
    <Section
      title={TITLE}
      note={addingNotes[purchase.transactionType ?? ""]}
      action={{ label: "추가", onPress: onPick }}
    >
      <Text style={sectionStyles.missing}>판매 정산 계좌를 입력해주세요.</Text>
    </Section>
  );
}

/** For a direct trade, shows the account from the server, because a new choice is sent at once. */
export function FormSellInfoAccountEdit({ purchase, chosen, onPick }: ChoosingProps & { chosen: Account }) {
  const account = (isDirect(purchase) && purchase.item.settlementMethod) || chosen;
  return (
    <Section
      title={TITLE}
      note={isDirect(purchase) ? CHANGE_UNTIL_CONFIRMED : CHANGE_IN_TIME}
      action={purchase.status === "SOLD" ? undefined : { label: "수정", onPress: onPick }}
    >
      <AccountLines bank={getKoreanBankName(account.bankAccountType)} account={account} />
    </Section>
  );
}
