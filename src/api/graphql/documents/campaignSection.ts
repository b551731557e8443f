import type { ResultOf, VariablesOf } from "gql.tada";
import { graphql } from "../pd";
import { COMMON_ITEM_FIELDS } from "./fragments";

export const CAMPAIGN_SECTION_LIST = graphql(
  `
    query ($listItemsInCampaignSection: UserListItemsInCampaignSectionArgs!) {
      userListItemsInCampaignSection(listItemsInCampaignSection: $listItemsInCampaignSection) {
        totalCount
        nextToken
        isReset
        campaignSection {
          id
          nameTag
          seller { id nickname }
          title { content fontHexColor fontType }
          subTitle { content fontHexColor fontType }
          description
        }
        items { ...CommonItemFields }
      }
    }
  `,
  [COMMON_ITEM_FIELDS],
);

type Page = NonNullable<ResultOf<typeof CAMPAIGN_SECTION_LIST>["userListItemsInCampaignSection"]>;
export type CampaignSection = NonNullable<Page["campaignSection"]>;
export type SectionSearch = VariablesOf<typeof CAMPAIGN_SECTION_LIST>["listItemsInCampaignSection"];
