import type { CafeArticle } from "../cafe";
import { Gallery } from "../gallery";
import { categories } from "../kinds";
import { Shelf } from "../shelf";
import type { Upload } from "../uploads";
import { seedAccounts } from "./accounts";
import { seedAttendance } from "./attendance";
import { printItemPageBanner, printMyPageBanner } from "./banners";
import { seedCatalogue } from "./catalogue";
import { seedChats } from "./chats";
import { seedConsignments } from "./consignments";
import { seedCoupons } from "./coupons";
import { seedDecks } from "./decks";
import { giveInterests } from "./interests";
import { ORDINARY_ITEMS, seedItems } from "./items";
import { seedKeywordAlarms } from "./keywordAlarms";
import { seedLuckyDraws } from "./luckyDraws";
import { seedNotices } from "./notices";
import { preparedPeople, seedPeople } from "./people";
import { seedCommunity } from "./posts";
import { seedEnquiries, seedPurchases } from "./purchases";
import { Random } from "./random";

/** The shop as it stands at each start: the same down to the last price, only its days move with today. */
export function seedShop(now: number, ordinaryItems = ORDINARY_ITEMS) {
  const random = new Random(20_240_501);
  const gallery = new Gallery(now);
  const { designers, lineups, models } = seedCatalogue(gallery, random);
  const users = seedPeople(gallery, random, now);
  const items = seedItems({ models, people: users, gallery, random, now, ordinaryItems });
  giveInterests(users, items, designers);
  const accounts = seedAccounts(users, now);
  const purchases = seedPurchases(items, users, accounts, now);
  const withEnquiries = [...purchases, ...seedEnquiries(items, now)];
  const { posts, comments } = seedCommunity(items, users, purchases, gallery, now);

  return {
    gallery,
    designers: new Shelf("designer", designers),
    categories: new Shelf("category", categories),
    lineups: new Shelf("lineup", lineups),
    products: new Shelf(
      "product",
      models.map(({ product }) => product),
    ),
    users: new Shelf("user", users),
    items: new Shelf("item", items),
    accounts: new Shelf("user", accounts),
    coupons: new Shelf("coupon", seedCoupons(now)),
    purchases: new Shelf("purchase", withEnquiries),
    consignments: new Shelf("consignment", seedConsignments(items, now)),
    notices: new Shelf("notice", seedNotices(items, purchases, now)),
    luckyDraws: new Shelf("campaign", seedLuckyDraws(gallery, now)),
    posts: new Shelf("post", posts),
    comments: new Shelf("comment", comments),
    uploads: new Shelf<Upload>("upload"),
    decks: new Shelf("deck", seedDecks(gallery, now)),
    chatRooms: new Shelf("chat room", seedChats(withEnquiries, items)),
    keywordAlarms: new Shelf("keyword", seedKeywordAlarms(now)),
    attendanceCampaigns: new Shelf("campaign", seedAttendance(now)),
    cafePosts: new Shelf<CafeArticle>("post"),
    myPageBanner: printMyPageBanner(gallery),
    itemPageBanner: printItemPageBanner(gallery),
    isGreeting: false,
    /** Answers leave out all that they may. */
    isSparse: false,
    preparedPeople,
  };
}

export type Shop = ReturnType<typeof seedShop>;
