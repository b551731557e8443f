/*
 * Builds the record of a campaign section: styled texts, its seller, a first page of items and a
 * link to the rest. The section's stored query becomes search parameters, which itemPage runs in
 * the caller's context.
 */
import type { PartOf } from "@/api/gateway/codec";
import { type CampaignSectionDto, StyleTextDto_FontType as Font } from "@/api/protocol/records/campaignSection";
import {
  SearchItemParams_ItemStatus as ItemStatus,
  SearchItemParams_OrderType as Order,
  SearchItemParams,
} from "@/api/protocol/records/itemSearch";
import type { CampaignSection } from "../../world/campaignSections";
import type { User } from "../../world/users";
import type { World } from "../../world/world";
import type { GatewayContext } from "../context";
import { itemPage } from "../itemPages";
import { imageRecord } from "./images";
import { optional } from "./values";

/**
 * A user without a profile image gets no profile, and no image lookup is made.
 */
const sellerOf = (world: World, { id, nickname, sellerLevel, profileImage }: User) => ({
  userId: id,
  name: nickname,
  profile: profileImage && imageRecord(world, profileImage),
  isPowerSeller: sellerLevel === "POWER",
});

export function campaignSectionRecord(section: CampaignSection, context: GatewayContext): PartOf<CampaignSectionDto> {
  const { id, nameTag, title, subTitle, description, fontHexColor, fontType, sellerId, query } = section;
  // The seller may be undefined; the section is then sent without one.
  const seller = context.world.users.get(sellerId);
  // Title and subtitle share this style and differ in content.
  const style = { fontHexColor, fontType: Font[fontType] };
  // The section fixes the categories and sellers; status, order and size are the same for each
  // section: published items, newest first, 20 at most.
  const params = SearchItemParams.create({
    categoryIds: query.categoryIds,
    sellerIds: query.sellerIds,
    statuses: [ItemStatus.PUBLISHED],
    orderType: Order.CREATED_AT,
    orderDesc: true,
    limit: { value: 20 },
  });
  return {
    id,
    nameTag,
    title: { ...style, content: title },
    seller: seller && sellerOf(context.world, seller),
    items: {
      subTitle: { ...style, content: subTitle },
      description: optional(description),
      firstItems: itemPage(params, context),
    },
    link: { content: "더보기", deepLink: `vesk://campaign-sections/${id}` },
  };
}
