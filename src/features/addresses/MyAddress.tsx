import { AddressCard } from "@/features/addresses/list/AddressCard";
import { AddressList } from "@/features/addresses/list/AddressList";
import { FloatingButtonRegistration } from "@/features/addresses/list/FloatingButtonRegistration";
import { useMyAddress } from "@/features/addresses/list/useMyAddress";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { koreanTexts } from "@/ui/strings/texts";

/** Where what the person buys is sent, and where what they could not sell comes back. */
export function MyAddress() {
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
