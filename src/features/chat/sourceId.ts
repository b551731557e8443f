export const EnumMyRole = { Seller: "Seller", Buyer: "Buyer", Unknown: "Unknown" } as const;
export type EnumMyRole = (typeof EnumMyRole)[keyof typeof EnumMyRole];

/** A room's source id consists of the ids of its buyer, its purchase and its seller. Only the server creates one. */
export function parseFirebaseId(sourceId = "") {
  const [buyerId = "", purchaseId = "", sellerId = ""] = sourceId.split("-");
  return { buyerId, purchaseId, sellerId };
}

export function getMyRole(userId: string, sourceId: string): EnumMyRole {
  const { buyerId, sellerId } = parseFirebaseId(sourceId);
  if (userId === buyerId) return EnumMyRole.Buyer;
  return userId === sellerId ? EnumMyRole.Seller : EnumMyRole.Unknown;
}
