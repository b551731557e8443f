// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { BrandChanelId, BrandHermesId } from "@/features/community/service/catalogue";
import { upsertPostArgsOf } from "@/features/postWriting/form/upsertPostArgs";
import { chooseBrand, chooseCategory, PcMomentRegistrationModalType } from "@/features/postWriting/worn/steps";
import { addLineup, addTypedModel, deleteWornItem } from "@/features/postWriting/worn/wornItems";
import type { MomentCategoryGroup, MomentLineup } from "@/state/messages/community";
import { PcPdMomentRegistrationItemModels as worn } from "@/state/writing/postDraft";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";

function choose(brandId: string, category: string) {
  chooseBrand({ id: brandId, name: brandId, nameForKorean: "", nameForEnglish: null, tier: "TIER_ONE" });
  const group: Partial<MomentCategoryGroup> = { id: category, name: category };
  chooseCategory(group as MomentCategoryGroup);
}

function type(brandId: string, category: string, name: string) {
  choose(brandId, category);
  addTypedModel(name);
}

const lineup = (id: string, designerId: string, name: string): MomentLineup => {
  return { id, designerId, name, categoryIds: "가방", priority: 0, image: null };
};

const listed = () =>
  worn().map(({ categoryId, designersAndLineups }) => {
    return `${categoryId}: ${designersAndLineups.map((item) => `${item.designerId} ${item.lineupName}`).join(", ")}`;
  });

beforeEach(() => {
  worn([]);
  handleCloseToastMessage();
});

test.each([
  [BrandChanelId, "가방", "Model"],
  [BrandHermesId, "가방", "Model"],
  [BrandChanelId, "신발", " TextField"],
  ["dior", "가방", " TextField"],
])("%s and %s lead to the step '%s'", (brandId, category, step) => {
  choose(brandId, category);
  expect(PcMomentRegistrationModalType()).toBe(step);
});

test("a model is listed once per category, and a catalogue model in its own category", () => {
  type("dior", "가방", "미니");
  type("dior", "신발", "미니");
  addLineup(lineup("kelly", "hermes", "켈리"));
  expect(toastVar().text).toBe("");

  addLineup(lineup("kelly", "hermes", "켈리"));
  type("gucci", "가방", "미니");
  expect(toastVar().text).toBe("이미 등록된 착용아이템입니다.");
  expect(listed()).toEqual(["가방: dior 미니, hermes 켈리", "신발: dior 미니"]);
});

test("deletes the tapped item, not another one of the same name, and removes a category without items", () => {
  type("dior", "가방", "클래식");
  addLineup(lineup("classic", "chanel", "클래식"));
  type("dior", "신발", "슬링백");
  const [, ...tapped] = worn().flatMap(({ designersAndLineups }) => designersAndLineups);

  for (const item of tapped) deleteWornItem(item);
  expect(listed()).toEqual(["가방: dior 클래식"]);
});

test("a post is sent with only the ids and model names of its items, and with its text unchanged", () => {
  const draft = { content: " 오늘\n", images: [{ uploadImage: { originalUri: "", imageId: "IM1" } }] };
  expect(upsertPostArgsOf({ ...draft, worn: [] })).toStrictEqual({ content: " 오늘\n", imageIds: ["IM1"] });

  type("dior", "가방", "북토트");
  addLineup(lineup("kelly", "hermes", "켈리"));
  const designersAndLineups = [
    { designerId: "dior", lineupName: "북토트" },
    { designerId: "hermes", lineupName: "켈리", lineupId: "kelly" },
  ];
  expect(upsertPostArgsOf({ ...draft, worn: worn(), postId: "PO1" })).toStrictEqual({
    content: " 오늘\n",
    imageIds: ["IM1"],
    itemModels: [{ categoryId: "가방", designersAndLineups }],
    postId: "PO1",
  });
});
