import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST } from "@/api/graphql/documents/communityCatalogue";
import { makePersonalVar } from "@/session/signOut";

/** The signed-in person's standing in the community, once known. */
export const momentUserLevel = makePersonalVar<"ADMIN" | "DEFAULT" | "SUPER" | null>(null);

/** Asks the community's feed to load its first page anew. */
export const needPostsRefresh = makeVar(false);

/** The same for the signed-in person's own posts. */
export const needMyPostsRefresh = makeVar(false);

/** Asks the open post to scroll to the comment that its route names. */
export const needToScrollToComment = makeVar(false);

type Catalogue = ResultOf<typeof GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST>;
type Designer = Catalogue["listDesignerPostGroup"][number];

/** A brand of the community, or one of the two tiles around them. */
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

function tile(id: string, label: string): MomentDesignerGroup {
  return { id, name: label, nameForKorean: label, nameForEnglish: null, tier: "TIER_ONE" };
}

/** A brand may come without a name. */
export const toDesignerGroup = (designer: Designer): MomentDesignerGroup => ({
  ...designer,
  name: designer.name ?? "",
});

/** Puts the brands between their two tiles. An empty answer changes nothing. */
export function handleMomentDesigners(designers: readonly Designer[]) {
  if (designers.length === 0) return;
  PcPdDesignerVar([
    tile(ALL_BRANDS, "모두보기"),
    ...designers.map(toDesignerGroup),
    tile(MORE_BRANDS, "브랜드\n더보기"),
  ]);
}

export function handleMomentCatalogue({ listDesignerPostGroup, listCategoryPostGroups, listAllLineups }: Catalogue) {
  handleMomentDesigners(listDesignerPostGroup);
  if (listCategoryPostGroups.length > 0) PcPdCatergoryVar(listCategoryPostGroups);
  if (listAllLineups.length > 0) PcPdLineupsVar(listAllLineups);
}
