// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { CAMPAIGN_SECTION_LIST, type SectionSearch } from "@/api/graphql/documents/campaignSection";
import { graphqlRoutes } from "../../../../operator/graphql/routes";
import { createRouter } from "../../../../operator/http/router";
import { createWorld } from "../../../../operator/localWorld";
import { convertConditionEntityToDto, convertStatusEntityToDto, toItemDto } from "./itemEntity";

/**
 * Typed as `SectionSearch`, so a change to the query's input breaks this at compile time. The
 * empty lists set no filters.
 */
const mostReduced: SectionSearch = {
  campaignSectionId: "CS0000000002",
  orderType: "DISCOUNT_PERCENTAGE",
  isDesc: true,
  categoryIds: [],
  designerIds: [],
  itemConditions: [],
  queries: [],
};

test("an item from GraphQL is converted to the gateway's type", async () => {
  const world = createWorld();
  const route = createRouter(graphqlRoutes);
  // Sends the client's requests straight to the local router, so the query passes through the real
  // client and route handlers without a server.
  vi.stubGlobal("fetch", (address: string, init: RequestInit) => route(new Request(address, init), world));
  const { data } = await graphqlClient.query({
    query: CAMPAIGN_SECTION_LIST,
    variables: { listItemsInCampaignSection: mostReduced },
  });
  // An empty list fails the test here, instead of letting the comparisons below run on undefined.
  const entity = data?.userListItemsInCampaignSection?.items[0] ?? expect.unreachable();
  const file = entity.images[0]?.url.split("/").at(-1);

  // Sets `isFollowed` explicitly so that the check does not depend on the local world's data.
  const item = toItemDto({ ...entity, isFollowed: true });
  expect(item).toMatchObject({
    id: entity.id,
    sellerId: entity.seller?.id,
    chattingRoomCount: entity.occuredChatCount,
    priceAmount: { amount: entity.price },
    originPriceAmount: { amount: entity.originPrice },
    isFollowed: true,
    designer: { name: entity.designers[0]?.name, nameForKorean: entity.designers[0]?.localizedName },
  });
  // Only the file name survives the conversion; the rest of the address comes from the resizer's
  // base.
  expect(item.image?.resized[0]?.source).toMatch(new RegExp(`/media/ITEM/images/${file}$`));
  // An original price of 0 means there is none, so no amount may be created.
  expect(toItemDto({ ...entity, originPrice: 0 }).originPriceAmount).toBeUndefined();
});

test("conditions and statuses that the gateway does not have become unknown", () => {
  // SS must stay 0 and not fall back to 5, which a truthiness check would cause. C has no entry
  // and a missing condition has none either, so both give 5.
  expect(["SS", "V", "C", undefined].map(convertConditionEntityToDto)).toEqual([0, 4, 5, 5]);
  // UNDER_REVIEW has no entry in the table, so it gives -1 just as a missing status does.
  expect(["SOLD_EXTERNAL", "FAKE", "UNDER_REVIEW", undefined].map(convertStatusEntityToDto)).toEqual([6, 9, -1, -1]);
});
