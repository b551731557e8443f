/*
 * Assembles the whole initial state of the shop in dependency order: catalogue, people, items,
 * accounts, purchases, then whatever refers to them. Several steps change users or items in place
 * instead of returning new ones, so moving a call can alter the result without a type error. The
 * finished lists are wrapped in collections and returned together with the gallery and a few
 * switches, and `Shop` is inferred from that object.
 */
import type { CafeArticle } from "../cafe";
import { Collection } from "../collection";
import { Gallery } from "../gallery";
import { categories } from "../kinds";
import type { Upload } from "../uploads";
import { seedAccounts } from "./accounts";
import { seedAttendance } from "./attendance";
import { createItemPageBanner, createMyPageBanner } from "./banners";
import { seedCatalogue } from "./catalogue";
import { seedChats } from "./chats";
import { seedConsignments } from "./consignments";
import { seedCoupons } from "./coupons";
import { seedDecks } from "./decks";
import { seedInterests } from "./interests";
import { ORDINARY_ITEM_COUNT, seedItems } from "./items";
import { seedKeywordAlarms } from "./keywordAlarms";
import { seedLuckyDraws } from "./luckyDraws";
import { seedNotifications } from "./notifications";
import { demoteIdleSellers, preparedPeople, seedPeople } from "./people";
import { seedCommunity } from "./posts";
import { seedEnquiries, seedPurchases } from "./purchases";
import { Random } from "./random";

/** Creates the initial data. It is the same at every start, except that all dates are relative to `now`. */
export function seedShop(now: number, ordinaryItems = ORDINARY_ITEM_COUNT) {
  // The catalogue, people and items share this generator, so a draw added to one of them changes
  // everything generated after it.
  const random = new Random(20_240_501);
  // Shared by all steps that make pictures. Posts look up the pieces on item thumbnails here, so
  // items come first.
  const gallery = new Gallery(now);
  const { designers, lineups, models } = seedCatalogue(gallery, random);
  const users = seedPeople(gallery, random, now);
  const items = seedItems({ models, people: users, gallery, random, now, ordinaryItems });
  seedInterests(users, items, designers);
  // Purchases copy addresses and payment methods from the accounts.
  const accounts = seedAccounts(users, now);
  const purchases = seedPurchases(items, users, accounts, now);
  // Orders move some items to the prepared seller; counting earlier would credit those sales to
  // the former sellers.
  demoteIdleSellers(users, items);
  // Chats receive the enquiries too, whereas posts and notifications work from the real orders
  // only.
  const withEnquiries = [...purchases, ...seedEnquiries(items, now)];
  const { posts, comments } = seedCommunity(items, users, purchases, gallery, now);

  return {
    gallery,
    designers: new Collection("designer", designers),
    categories: new Collection("category", categories),
    lineups: new Collection("lineup", lineups),
    products: new Collection(
      "product",
      models.map(({ product }) => product),
    ),
    users: new Collection("user", users),
    items: new Collection("item", items),
    accounts: new Collection("user", accounts),
    coupons: new Collection("coupon", seedCoupons(now)),
    purchases: new Collection("purchase", withEnquiries),
    consignments: new Collection("consignment", seedConsignments(items, now)),
    notifications: new Collection("notification", seedNotifications(items, purchases, now)),
    luckyDraws: new Collection("campaign", seedLuckyDraws(gallery, now)),
    posts: new Collection("post", posts),
    comments: new Collection("comment", comments),
    uploads: new Collection<Upload>("upload"),
    decks: new Collection("deck", seedDecks(gallery, now)),
    chatRooms: new Collection("chat room", seedChats(withEnquiries, items)),
    keywordAlarms: new Collection("keyword", seedKeywordAlarms(now)),
    attendanceCampaigns: new Collection("campaign", seedAttendance(now)),
    cafePosts: new Collection<CafeArticle>("post"),
    myPageBanner: createMyPageBanner(gallery),
    itemPageBanner: createItemPageBanner(gallery),
    isGreetingBannerOn: false,
    /** Makes the services leave out every optional field, to test that the app can do without. */
    omitsOptionalFields: false,
    preparedPeople,
  };
}

export type Shop = ReturnType<typeof seedShop>;
