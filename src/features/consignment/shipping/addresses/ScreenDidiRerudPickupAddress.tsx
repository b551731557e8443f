import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { ScrollView } from "react-native";
import { AddressCard } from "@/features/addresses/list/AddressCard";
import { EmptyAddress } from "@/features/addresses/list/EmptyAddress";
import { FloatingButtonRegistration } from "@/features/addresses/list/FloatingButtonRegistration";
import { showFailure } from "@/features/consignment/service/requests";
import { useReturnToHistory } from "@/features/consignment/service/useReturnToHistory";
import { updatePickUpAddress, updateReturningAddress } from "@/features/consignment/shipping/choices";
import { tellOutOfArea, usePickupArea } from "@/features/consignment/shipping/pickup/pickupArea";
import { useRouteParam } from "@/routes/useRouteParam";
import { targetAdressVar } from "@/state/person/myPage";
import { userShippingAddressVar } from "@/state/person/session";
import type { ShippingAddress } from "@/state/person/userRecord";
import { Contained } from "@/ui/failure/Contained";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { useGoBack } from "@/ui/header/useGoBack";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";

const purposes = {
  pickup: { title: "상품 수거 주소", sheet: "SendingAddressRegistration", Card: PickupAddressCard },
  return: { title: "반송 주소", sheet: "ReturningAddressRegistration", Card: ReturnAddressCard },
} as const;

/** The address book, from which the seller chooses where an item is collected, or where it comes back to. */
export function ScreenDidiRerudPickupAddress() {
  const { title, Card, addresses, goAddressRegistration } = useScreenDidiRerudPickupAddress();

  return (
    <VeskRootView>
      <HeaderCommon title={title} />
      {addresses.length === 0 ? (
        <EmptyAddress />
      ) : (
        <ScrollView role="list">
          {addresses.map((item) => (
            <Contained key={item.id} subject={item}>
              <Card item={item} />
            </Contained>
          ))}
        </ScrollView>
      )}
      <FloatingButtonRegistration onClick={goAddressRegistration} />
    </VeskRootView>
  );
}

function useScreenDidiRerudPickupAddress() {
  const isPickup = useRouteParam("ScreenDidiRerudPickupAddress")?.return;
  const { title, sheet, Card } = purposes[isPickup ? "pickup" : "return"];
  const addresses = useReactiveVar(userShippingAddressVar);
  const isEmpty = addresses.length === 0;

  useFocusEffect(
    useCallback(() => {
      if (isEmpty) handleOpenBottomModal(sheet);
    }, [isEmpty, sheet]),
  );

  return { title, Card, addresses, goAddressRegistration: () => handleOpenBottomModal(sheet) };
}

function openOptions(address: ShippingAddress) {
  targetAdressVar(address);
  handleOpenBottomModal("ReturningAddressOption");
}

function ReturnAddressCard({ item }: { item: ShippingAddress }) {
  const goBack = useGoBack();

  function choose() {
    updateReturningAddress(item.id);
    goBack();
  }

  return <AddressCard item={item} onPress={choose} onPressOptions={openOptions} />;
}

function PickupAddressCard({ item }: { item: ShippingAddress }) {
  const { isServed, error } = usePickupArea(item.address.postalCode);
  const goBack = useGoBack();
  const returnToHistory = useReturnToHistory();

  useEffect(() => {
    if (error) showFailure(error);
  }, [error]);

  function choose() {
    if (!isServed) return tellOutOfArea(returnToHistory);
    updatePickUpAddress(item.id);
    goBack();
  }

  return <AddressCard item={item} onPress={choose} onPressOptions={openOptions} />;
}
