import { makeVar } from "@apollo/client/cache";
import type { ResultOf } from "gql.tada";
import type { GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST } from "@/api/graphql/documents/communityCatalogue";
import { makePersonalVar } from "@/session/signOut";

/** The signed-in person's standing in the community, once known. */
export const momentUserLevel = makePersonalVar<"ADMIN" | "DEFAULT" | "SUPER" | null>(null);

/** Asks the community's feed to load its first page anew. */
export const needPostsRefresh = makeVar(false);

/** Asks the open post to scroll to the comment that its route names. */
export const needToScrollToComment = makeVar(false);

type Catalogue = ResultOf<typeof GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST>;
type Designer = Catalogue["listDesignerPostGroup"][number];

/** A brand of the community, or one of the two tiles around them. */
export type MomentDesignerGroup = Pick<Designer, "id" | "name" | "nameForKorean" | "tier"> &
  Partial<Omit<Designer, "nameForEnglish">> & { nameForEnglish: string | null };

/** The brands, categories and models by which the community's posts can be filtered. */
export const PcPdDesignerVar = makeVar<MomentDesignerGroup[]>([]);
export const PcPdCatergoryVar = makeVar<Catalogue["listCategoryPostGroups"]>([]);
export const PcPdLineupsVar = makeVar<Catalogue["listAllLineups"]>([]);
