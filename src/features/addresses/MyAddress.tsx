import { ScrollView } from "react-native";
import { AddressCard } from "@/features/addresses/list/AddressCard";
import { EmptyAddress } from "@/features/addresses/list/EmptyAddress";
import { FloatingButtonRegistration } from "@/features/addresses/list/FloatingButtonRegistration";
import { useMyAddress } from "@/features/addresses/list/useMyAddress";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";
import { koreanTexts } from "@/ui/strings/texts";

/** Where what the person buys is sent, and where what they could not sell comes back. */
export function MyAddress() {
  const { addresses, answer, reload, press, openOptions, register } = useMyAddress();

  return (
    <VeskRootView>
      <HeaderCommon title={koreanTexts.address_returning_title} />
      {addresses.length === 0 && answer === "awaited" && <Spinner button />}
      {addresses.length === 0 && answer === "failed" && (
        <FailureNotice message="주소를 불러오지 못했습니다." onRetry={reload} />
      )}
      {addresses.length === 0 && answer === "known" && <EmptyAddress />}
      {addresses.length > 0 && (
        <ScrollView role="list">
          {addresses.map((item) => (
            <AddressCard key={item.id} item={item} onPress={press} onPressOptions={openOptions} />
          ))}
        </ScrollView>
      )}
      <FloatingButtonRegistration onClick={register} />
    </VeskRootView>
  );
}
