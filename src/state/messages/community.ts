import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST } from "@/api/graphql/documents/communityCatalogue";
import { makeUserScopedVar } from "@/session/signOut";

/** The signed-in user's level in the community. Null until it has been fetched. */
export const momentUserLevel = makeUserScopedVar<"ADMIN" | "DEFAULT" | "SUPER" | null>(null);

/** Set to true to reload the community's feed from its first page. */
export const needPostsRefresh = makeVar(false);

/** Set to true to reload the signed-in user's own posts. */
export const needMyPostsRefresh = makeVar(false);

/** Set to true to scroll the open post to the comment in its route parameters. */
export const needToScrollToComment = makeVar(false);

type Catalogue = ResultOf<typeof GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST>;
type Designer = Catalogue["listDesignerPostGroup"][number];

/** A brand of the community, or one of the two tiles before and after the brands. */
export type MomentDesignerGroup = Pick<Designer, "id" | "nameForKorean" | "tier"> &
  Partial<Omit<Designer, "name" | "nameForEnglish">> & { name: string; nameForEnglish: string | null };

/** The brands, categories and models by which the community's posts can be filtered. */
export const PcPdDesignerVar = makeVar<MomentDesignerGroup[]>([]);
export const PcPdCatergoryVar = makeVar<MomentCategoryGroup[]>([]);
export const PcPdLineupsVar = makeVar<MomentLineup[]>([]);
export type MomentCategoryGroup = Catalogue["listCategoryPostGroups"][number];
export type MomentLineup = Catalogue["listAllLineups"][number];

export const ALL_BRANDS = "All";
export const MORE_BRANDS = "More";

function createTile(id: string, label: string): MomentDesignerGroup {
  return { id, name: label, nameForKorean: label, nameForEnglish: null, tier: "TIER_ONE" };
}

/** Replaces a missing name with an empty one. */
export const toDesignerGroup = (designer: Designer): MomentDesignerGroup => ({
  ...designer,
  name: designer.name ?? "",
});

/** Stores the brands with a tile before and after them. Ignores an empty list. */
export function handleMomentDesigners(designers: readonly Designer[]) {
  if (designers.length === 0) return;
  PcPdDesignerVar([
    createTile(ALL_BRANDS, "모두보기"),
    ...designers.map(toDesignerGroup),
    createTile(MORE_BRANDS, "브랜드\n더보기"),
  ]);
}

export function handleMomentCatalogue({ listDesignerPostGroup, listCategoryPostGroups, listAllLineups }: Catalogue) {
  handleMomentDesigners(listDesignerPostGroup);
  if (listCategoryPostGroups.length > 0) PcPdCatergoryVar(listCategoryPostGroups);
  if (listAllLineups.length > 0) PcPdLineupsVar(listAllLineups);
}
