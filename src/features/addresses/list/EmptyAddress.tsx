/*
 * Shows the message for a list without addresses.
 */
import { Placeholder } from "@/ui/layout/Placeholder";

export function EmptyAddress() {
  return <Placeholder message="등록된 주소가 없습니다." />;
}
