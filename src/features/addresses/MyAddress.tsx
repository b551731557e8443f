/*
 * Lays out the address screen: a header, the list and a floating button for a new address. It
 * keeps no state of its own; `useMyAddress` supplies the data and the handlers.
 */
import { AddressCard } from "@/features/addresses/list/AddressCard";
import { AddressList } from "@/features/addresses/list/AddressList";
import { FloatingButtonRegistration } from "@/features/addresses/list/FloatingButtonRegistration";
import { useMyAddress } from "@/features/addresses/list/useMyAddress";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { koreanTexts } from "@/ui/strings/texts";

/** The user's addresses, for deliveries and returns. */
export function MyAddress() {
  // `press` and `openOptions` are shared by all cards, so they must learn from the card which
  // address is meant.
  const { book, press, openOptions, register } = useMyAddress();

  return (
    <VeskRootView>
      <HeaderCommon title={koreanTexts.address_returning_title} />
      <AddressList
        book={book}
        renderAddress={(item) => <AddressCard key={item.id} item={item} onPress={press} onPressOptions={openOptions} />}
      />
      <FloatingButtonRegistration onClick={register} />
    </VeskRootView>
  );
}
