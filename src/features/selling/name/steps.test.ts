// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { listCategories, listLineups, listProducts } from "@/features/selling/name/catalogue";
import {
  handleClearUploadItemModal,
  handleCloseUploadItemModal,
  handleResetUploadItemModal,
  uploadItemModalVar,
} from "@/features/selling/name/pickerState";
import {
  completeTypedName,
  getInitialText,
  onPressBrand,
  onPressCategory,
  onPressDirectInput,
  onPressModel,
  onPressProduct,
  openNamePicker,
} from "@/features/selling/name/steps";
import { type Draft, handleUpdateSellingItem, uploadSellingItemVar } from "@/state/selling/draft";
import { SELLER_ID } from "../../../../operator/world/seed/people";

const chanel = { id: "DGCHANEL0001", name: "CHANEL" };
const before = { id: "IT1", name: "", subName: "옛 설명", price: 5 };
const picks = () => uploadItemModalVar().uploadItemModal;
const step = () => (uploadItemModalVar().open ? uploadItemModalVar().bottomSheetType : "closed");

function named<Entry extends { name: string }>(entries: Entry[], name: string): Entry {
  const entry = entries.find((each) => each.name.includes(name));
  if (!entry) throw new Error(`${name} is not among ${entries.map((each) => each.name)}`);
  return entry;
}

const category = (name: string) => async () => onPressCategory(named(await listCategories(), name));
const model = (name: string) => async () => onPressModel(named(await listLineups(picks()), name));
const size = (name: string) => async () => onPressProduct(named(await listProducts(picks().lineup?.id), name));
const typed = (text: string) => () => completeTypedName(getInitialText(picks()) + text);
const boy = [category("숄더"), model("보이백")];

beforeEach(async () => {
  await startShop(SELLER_ID);
  handleClearUploadItemModal();
  uploadSellingItemVar(before);
  openNamePicker();
  onPressBrand(chanel);
});

test.each<[string, (() => unknown)[], string]>([
  ["a category with models", [category("숄더")], "MODEL"],
  ["a category without models", [category("백팩")], "TEXT_FIELD"],
  ["a model with sizes", boy, "SIZE_TYPE"],
  [
    "a model whose product count is 1 but that has no product",
    [category("숄더"), () => onPressModel({ id: "LU0", name: "없음", productCount: 1 })],
    "TEXT_FIELD",
  ],
  ["the header's link back to the category", [...boy, () => handleResetUploadItemModal("CATEGORY")], "CATEGORY"],
  ["an empty name", [category("백팩"), typed("")], "TEXT_FIELD"],
  ["closing", [...boy, handleCloseUploadItemModal], "closed"],
])("%s does not change the draft", async (_name, taps, next) => {
  for (const tap of taps) await tap();
  expect(step()).toBe(next);
  expect(uploadSellingItemVar()).toEqual(before);
});

test.each<[string, (() => unknown)[], object, string]>([
  ["a size", [...boy, size("라지")], { name: "보이백 라지", lineup: { name: "보이백" } }, "SIZE_TYPE"],
  ["a model of one size", [category("크로스"), model("WOC")], { name: "WOC", product: { name: "WOC" } }, "MODEL"],
  [
    "a typed size",
    [...boy, onPressDirectInput, typed("맥시")],
    { name: "보이백 맥시", lineup: { name: "보이백" }, product: { id: "" } },
    "TEXT_FIELD",
  ],
  [
    "a typed model",
    [...boy, () => handleResetUploadItemModal("MODEL"), onPressDirectInput, typed("19백")],
    { name: "19백", lineup: null },
    "TEXT_FIELD",
  ],
])("%s sets the draft's name, and the sheet reopens on that step", async (_name, taps, naming, reopened) => {
  handleUpdateSellingItem({ price: 7 });
  for (const tap of taps) await tap();
  expect(step()).toBe("closed");
  expect(uploadSellingItemVar()).toMatchObject({ ...naming, designers: [chanel], subName: "", price: 7 });
  openNamePicker();
  expect(step()).toBe(reopened);
});

test.each<[Draft, string]>([
  [{}, "BRAND"],
  [{ designers: [chanel] }, "CATEGORY"],
  [{ designers: [chanel], category: { id: "CT1", name: "백팩" } }, "BRAND"],
])("an unnamed draft %j opens at %s", (draft, opened) => {
  uploadSellingItemVar(draft);
  openNamePicker();
  expect(step()).toBe(opened);
});

test.each<[string, () => void, string]>([
  ["the sheet was closed", handleCloseUploadItemModal, "closed"],
  ["the seller went back", () => handleResetUploadItemModal("BRAND"), "BRAND"],
])("an answer that arrives after %s does not change the draft", async (_name, leave, next) => {
  await category("크로스")();
  const answered = onPressModel(named(await listLineups(picks()), "WOC"));
  leave();
  await answered;
  expect(step()).toBe(next);
  expect(uploadSellingItemVar()).toEqual(before);
});
