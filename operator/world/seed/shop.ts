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
    designers: new Shelf("브랜드", designers),
    categories: new Shelf("카테고리", categories),
    lineups: new Shelf("라인업", lineups),
    products: new Shelf(
      "모델",
      models.map(({ product }) => product),
    ),
    users: new Shelf("회원", users),
    items: new Shelf("상품", items),
    accounts: new Shelf("회원", accounts),
    coupons: new Shelf("쿠폰", seedCoupons(now)),
    purchases: new Shelf("거래", withEnquiries),
    consignments: new Shelf("위탁 신청", seedConsignments(items, now)),
    notices: new Shelf("알림", seedNotices(items, purchases, now)),
    luckyDraws: new Shelf("이벤트", seedLuckyDraws(gallery, now)),
    posts: new Shelf("글", posts),
    comments: new Shelf("댓글", comments),
    uploads: new Shelf<Upload>("사진"),
    decks: new Shelf("페이지", seedDecks(gallery, now)),
    chatRooms: new Shelf("채팅방", seedChats(withEnquiries, items)),
    keywordAlarms: new Shelf("키워드", seedKeywordAlarms(now)),
    attendanceCampaigns: new Shelf("이벤트", seedAttendance(now)),
    cafePosts: new Shelf<CafeArticle>("글"),
    myPageBanner: printMyPageBanner(gallery),
    itemPageBanner: printItemPageBanner(gallery),
    isGreeting: false,
    /** Answers leave out all that they may. */
    isSparse: false,
    preparedPeople,
  };
}

export type Shop = ReturnType<typeof seedShop>;
