import { isSold } from "./items";
import type { User } from "./users";
import type { World } from "./world";

/** The number of sales that each grade needs, lowest first. */
const GRADES = { White: 0, Silver: 1, Gold: 5, Platinum: 15, Premium: 30, Diamond: 50 };

export const countSales = ({ items }: Pick<World, "items">, { id }: User): number =>
  items.all.filter((item) => item.sellerId === id && isSold(item)).length;

/** Returns the seller's grade, such as "GOLD". */
export function gradeOf(world: World, seller: User): string {
  const sales = countSales(world, seller);
  const reached = Object.entries(GRADES).findLast(([, needed]) => sales >= needed);
  return (reached?.[0] ?? "White").toUpperCase();
}
