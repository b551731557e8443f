import { makePersonalVar } from "./signOut";

/** The signed-in person's standing in the community, once known. */
export const momentUserLevel = makePersonalVar<"ADMIN" | "DEFAULT" | "SUPER" | null>(null);
