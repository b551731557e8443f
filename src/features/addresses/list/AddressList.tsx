/*
 * Shows the address book as a list, a spinner, a failure notice with a retry, or the empty
 * message. The caller renders each address and provides its key.
 */
import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { EmptyAddress } from "@/features/addresses/list/EmptyAddress";
import type { useAddressBook } from "@/features/addresses/list/useAddressBook";
import type { ShippingAddress } from "@/state/user/userRecord";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

interface AddressListProps {
  book: ReturnType<typeof useAddressBook>;
  renderAddress: (address: ShippingAddress) => ReactNode;
}

export function AddressList({ book: { addresses, status, reload }, renderAddress }: AddressListProps) {
  // Checked before the status, so known addresses stay visible while a reload runs or after it
  // fails.
  if (addresses.length > 0) return <ScrollView role="list">{addresses.map(renderAddress)}</ScrollView>;
  if (status === "loading") return <Spinner button />;
  if (status === "failed") return <FailureNotice message="주소를 불러오지 못했습니다." onRetry={reload} />;
  return <EmptyAddress />;
}
