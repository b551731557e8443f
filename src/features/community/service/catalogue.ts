import type { VariablesOf } from "gql.tada";
import { GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST } from "@/api/graphql/documents/communityCatalogue";
import { buildSettings } from "@/config/appConfig";
import { queryCommunity } from "@/features/community/service/requests";
import { handleMomentCatalogue } from "@/state/messages/community";

/** The only two brands whose models the community knows. */
export const { chanel: BrandChanelId, hermes: BrandHermesId } = buildSettings.brandsWithModels;

export const bothTiers: VariablesOf<typeof GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST> = {
  designerPostGroupArgs: { tiers: ["TIER_ONE", "TIER_TWO"] },
};

/** Fills the lists of brands, categories and models. A failure leaves them as they were. */
export async function loadMomentCatalogue() {
  const catalogue = await queryCommunity(GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST, bothTiers).catch(() => undefined);
  if (catalogue) handleMomentCatalogue(catalogue);
}
