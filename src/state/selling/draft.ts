import { makePersonalVar } from "@/session/signOut";

type SellingItem = { id?: string };

/** The item that is being registered or edited. */
export const uploadSellingItemVar = makePersonalVar<SellingItem | undefined>(undefined);

export function handleUpdateSellingItem(fields?: SellingItem) {
  uploadSellingItemVar({ ...uploadSellingItemVar(), ...fields });
}
