import type { VariablesOf } from "gql.tada";
import { GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST } from "@/api/graphql/documents/communityCatalogue";
import { buildSettings } from "@/config/appConfig";
import { queryCommunity } from "@/features/community/service/requests";
import { handleMomentCatalogue } from "@/state/messages/community";

/** The only two brands that have a list of models. */
export const { chanel: BrandChanelId, hermes: BrandHermesId } = buildSettings.brandsWithModels;

export const bothTiers: VariablesOf<typeof GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST> = {
  designerPostGroupArgs: { tiers: ["TIER_ONE", "TIER_TWO"] },
};

/** Loads the brands, categories and models. Rejects and keeps the current ones if the request fails. */
export async function loadMomentCatalogue() {
  const catalogue = await queryCommunity(GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST, bothTiers);
  if (catalogue) handleMomentCatalogue(catalogue);
}
