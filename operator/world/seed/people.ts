/*
 * Creates the users: four with fixed ids, then a crowd of ordinary sellers with drawn names and
 * levels. All draws come from the generator that the caller passes in, so adding or reordering a
 * draw changes every value drawn after it. Seller levels are provisional until `demoteIdleSellers`
 * has compared them with the items, which can only happen once the items exist and have their
 * final sellers.
 */
import { DAY } from "../durations";
import type { Gallery } from "../gallery";
import { LETTERS, serialId } from "../ids";
import { type Item, isSold } from "../items";
import { certificationSteps, noInterests, type PreparedPerson, type SellerLevel, type User } from "../users";
import type { Random } from "./random";

/**
 * The tuple types of these lists tell `Random.pick` that they are not empty, so it returns a word
 * and not `undefined`.
 */
const NICKNAME_ADJECTIVES = [
  "차분한",
  "느긋한",
  "포근한",
  "단정한",
  "새벽의",
  "골목",
  "한남동",
  "성수",
  "오후의",
  "클래식",
  "초록",
  "가을",
] as const;
const NICKNAME_NOUNS = [
  "옷장",
  "수집가",
  "서랍",
  "진열장",
  "거울",
  "가방장",
  "쇼룸",
  "트렁크",
  "단추",
  "리본",
  "매듭",
] as const;
const SURNAMES = ["김", "이", "박", "최", "정", "강", "조", "윤", "장", "임", "한", "서"] as const;
const GIVEN_NAMES = [
  "서연",
  "민준",
  "지우",
  "하은",
  "도윤",
  "수아",
  "예준",
  "지민",
  "채원",
  "현우",
  "다은",
  "유진",
] as const;

/**
 * With four prepared users before them, these get the serials 5 to 68.
 */
const ORDINARY_SELLER_COUNT = 64;

export const BUYER_ID = "UR0000000001";
export const SELLER_ID = "UR0000000002";
export const NEWCOMER_ID = "UR0000000003";
/** The seller of all items from the outside community. The app's settings contain this id. */
export const PARTNER_SELLER_ID = "URORADEL0001";

export const preparedPeople: PreparedPerson[] = [
  { userId: BUYER_ID, role: "buyer", description: "구매자: 주문, 채팅, 쿠폰, 포인트, 좋아요가 쌓여 있습니다." },
  { userId: SELLER_ID, role: "seller", description: "인증 판매자: 모든 상태의 판매글을 갖고 있습니다." },
  { userId: NEWCOMER_ID, role: "newcomer", description: "새 회원: 방금 가입하여 아무 기록이 없습니다." },
];

export function seedPeople(gallery: Gallery, random: Random, now: number): User[] {
  // `fields` is spread last, so a given `profileImage` or `createdAt` wins. The defaults are
  // evaluated all the same and use up their random draws.
  function person(id: string, fields: Partial<User> & Pick<User, "nickname" | "name" | "sellerLevel">): User {
    return {
      id,
      phoneNumber: `010${random.between(20_000_000, 99_999_999)}`,
      profileImage: random.chance(0.7) ? gallery.add("USER", `${id}_PROFILE`, { type: "portrait" }) : undefined,
      status: "ACTIVE",
      isCertified: true,
      sellerCertification: certificationSteps(fields.sellerLevel !== "UNRANKED"),
      inviteCode: inviteCode(random),
      ...noInterests(),
      createdAt: now - random.between(30, 900) * DAY,
      ...fields,
    };
  }

  // Guarantees a picture, where the default in `person` gives one in only 70% of cases.
  const portrait = (id: string) => gallery.add("USER", `${id}_PROFILE`, { type: "portrait" });
  const prepared = [
    person(BUYER_ID, {
      nickname: "오후의수집가",
      name: "김서연",
      sellerLevel: "UNRANKED",
      profileImage: portrait(BUYER_ID),
    }),
    person(SELLER_ID, {
      nickname: "한남동옷장",
      name: "박도윤",
      sellerLevel: "POWER",
      profileImage: portrait(SELLER_ID),
    }),
    person(PARTNER_SELLER_ID, {
      nickname: "오라델 카페",
      name: "오라델 카페",
      sellerLevel: "BASIC",
      profileImage: portrait(PARTNER_SELLER_ID),
    }),
    person(NEWCOMER_ID, { nickname: "새벽산책", name: "이지우", sellerLevel: "UNRANKED", createdAt: now }),
  ];

  const ordinary = Array.from({ length: ORDINARY_SELLER_COUNT }, (_, index) => {
    const sellerLevel: SellerLevel = random.chance(0.3) ? "POWER" : "BASIC";
    // Also ends the nickname, which keeps nicknames distinct when the same adjective and noun are
    // drawn twice.
    const serial = index + prepared.length + 1;
    return person(serialId("UR", serial), {
      nickname: `${random.pick(NICKNAME_ADJECTIVES)}${random.pick(NICKNAME_NOUNS)}${serial}`,
      name: `${random.pick(SURNAMES)}${random.pick(GIVEN_NAMES)}`,
      sellerLevel,
    });
  });
  return [...prepared, ...ordinary];
}

const MIN_SALES_OF_POWER_SELLERS = 2;

/** Removes the mark of power sellers who have sold too little for it. */
export function demoteIdleSellers(users: User[], items: Item[]) {
  for (const user of users) {
    // Counts by the item's current seller, so this must run after orders have moved items to
    // another seller. A power seller with one sale becomes `BASIC`; one with two keeps the level.
    // The users are changed in place.
    const sales = items.filter((item) => item.sellerId === user.id && isSold(item));
    if (user.sellerLevel === "POWER" && sales.length < MIN_SALES_OF_POWER_SELLERS) user.sellerLevel = "BASIC";
  }
}

/**
 * Each of the six letters is drawn independently, so a letter can repeat within a code.
 */
function inviteCode(random: Random): string {
  const letters = [...LETTERS];
  return Array.from({ length: 6 }, () => random.pick(letters)).join("");
}
