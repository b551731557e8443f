import { useEffect } from "react";
import graphqlClient from "@/api/graphql/client";
import { GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST } from "@/api/graphql/documents/communityCatalogue";
import {
  type MomentDesignerGroup,
  PcPdCatergoryVar,
  PcPdDesignerVar,
  PcPdLineupsVar,
} from "@/state/messages/community";

function tile(id: string, label: string): MomentDesignerGroup {
  return { id, name: label, nameForKorean: label, nameForEnglish: null, tier: "TIER_ONE" };
}

const everything = tile("All", "모두보기");
const more = tile("More", "브랜드\n더보기");

async function load() {
  const { data } = await graphqlClient.query({
    query: GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST,
    variables: { designerPostGroupArgs: { tiers: ["TIER_ONE", "TIER_TWO"] } },
    context: { serviceName: "pc" },
    fetchPolicy: "no-cache",
  });
  const { listDesignerPostGroup = [], listCategoryPostGroups = [], listAllLineups = [] } = data ?? {};
  if (listDesignerPostGroup.length > 0) PcPdDesignerVar([everything, ...listDesignerPostGroup, more]);
  if (listCategoryPostGroups.length > 0) PcPdCatergoryVar(listCategoryPostGroups);
  if (listAllLineups.length > 0) PcPdLineupsVar(listAllLineups);
}

/** Loads by what the community's posts can be filtered. */
export function useMomentVar() {
  useEffect(() => {
    load().catch(() => undefined);
  }, []);
  return {};
}
