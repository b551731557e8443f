import { Fragment, type ReactNode } from "react";
import { View } from "react-native";
import type { useHideOverText } from "@/features/faq/useHideOverText";
import { CardTotalPriceInfoWithHtml } from "@/features/orders/cards/CardTotalPriceInfoWithHtml";
import { CardTotalPriceInfo } from "@/features/orders/seller/price/CardTotalPriceInfo";
import {
  type BankList,
  FormSellInfoAccount,
  FormSellInfoAccountAdd,
  FormSellInfoAccountEdit,
  FormSellInfoAccountSkeleton,
} from "@/features/orders/seller/sections/accountForms";
import {
  FormSellInfoAddress,
  FormSellInfoAddressAdd,
  FormSellInfoAddressEdit,
} from "@/features/orders/seller/sections/addressForms";
import { CheckListDirectSellInfo } from "@/features/orders/seller/sections/CheckListDirectSellInfo";
import { FormSellInfoBeforeDelivery, FormSellInfoDelivery } from "@/features/orders/seller/sections/deliveryForms";
import { type SaleSection, sectionsOf } from "@/features/orders/seller/sections/sectionsOf";
import { hasAccount, usePickAccount } from "@/features/orders/seller/sections/usePickAccount";
import type { SellInfo, SoldPurchase } from "@/state/selling/sellInfo";
import type { ShippingAddress } from "@/state/user/userRecord";

interface SellInfoRegistrationProps {
  purchase: SoldPurchase;
  sellInfo: SellInfo;
  bankList: BankList;
  selectedAddress?: ShippingAddress;
  settlementLoading: boolean;
  /** Measures the price card for `useHideOverText`. */
  priceCard: ReturnType<typeof useHideOverText>["text"];
}

/** The main sections of the seller's page: parcel, payout account, return address and price. */
export function SellInfoRegistration(props: SellInfoRegistrationProps) {
  const { purchase, sellInfo, bankList, selectedAddress, settlementLoading } = props;
  const { item, deliveries } = purchase;
  const pickAccount = usePickAccount(purchase);
  const PriceCard = item.isOnlyInspection ? CardTotalPriceInfoWithHtml : CardTotalPriceInfo;
  const returnName = item.returningAddressName ?? (deliveries?.length ? "ShippingName" : undefined);

  const sections: Record<SaleSection, ReactNode> = {
    destination: <FormSellInfoBeforeDelivery purchase={purchase} />,
    parcel: <FormSellInfoDelivery purchase={purchase} />,
    accountLoading: <FormSellInfoAccountSkeleton />,
    accountToAdd: <FormSellInfoAccountAdd purchase={purchase} onPick={pickAccount} />,
    accountChosen: <FormSellInfoAccountEdit purchase={purchase} chosen={sellInfo} onPick={pickAccount} />,
    accountRecorded: <FormSellInfoAccount settlementMethod={item.settlementMethod} bankList={bankList} />,
    addressToAdd: <FormSellInfoAddressAdd />,
    addressChosen: selectedAddress && <FormSellInfoAddressEdit selectedAddress={selectedAddress} />,
    addressRecorded: <FormSellInfoAddress name={returnName} address={item.returningAddress} />,
    price: (
      <View {...props.priceCard}>
        <PriceCard purchase={purchase} />
      </View>
    ),
    handover: <CheckListDirectSellInfo purchase={purchase} sellInfo={sellInfo} />,
  };

  const account = hasAccount(sellInfo) ? "chosen" : "missing";
  return sectionsOf(purchase, {
    account: settlementLoading ? "loading" : account,
    hasAddress: selectedAddress !== undefined,
  }).map((section) => <Fragment key={section}>{sections[section]}</Fragment>);
}
