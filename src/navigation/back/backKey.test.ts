// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { backHandlerActionVar, EnumBackHandlerActionType as Mode, setBackMode } from "@/navigation/back/backMode";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { filterModalVar } from "@/state/search/filterModals";
import { blockAndroidBackButton } from "@/state/shell/tabStacks";
import { EnumPriceEditInputAction, handlePriceEditInput } from "@/ui/keyboard/keyboard";
import { bottomModalVar, handleCloseBottomModal, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { handleModalVarDismissPop, handleModalVarPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { dropdownVar, handleCloseDropdown, handleOpenDropdown } from "@/ui/overlay/dropdown/dropdown";
import { handleOpenModalBottomInPage, modalBottomInPageVar } from "@/ui/overlay/inPageModal/bottomModalInPage";
import { modalStack, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { closePopup, openPopup, popupVar } from "@/ui/overlay/popup/centerPopup";

beforeEach(() => {
  setBackMode(Mode.DEFAULT);
  blockAndroidBackButton(false);
  modalStack({ stack: [], action: null });
  handleCloseBottomModal();
  handleModalVarDismissPop();
  closePopup();
});

/** All overlays, from top to bottom. */
const layers: [name: string, open: () => void, isOpen: () => boolean][] = [
  [
    "stacked sheet",
    () => pushOntoModalStack({ category: "Login", viewOnly: true }),
    () => modalStack().stack.length > 0,
  ],
  [
    "dropdown",
    () => handleOpenDropdown([]),
    () => {
      // The sheet slides out on the signal and then closes itself.
      if (dropdownVar().closeSignal) handleCloseDropdown();
      return dropdownVar().open;
    },
  ],
  ["center popup", () => openPopup({ open: true }), () => popupVar().payload.open],
  ["bottom modal", () => handleOpenBottomModal("InviteCode"), () => bottomModalVar().open],
  ["confirm popup", () => handleModalVarPop({ open: true }), () => modalVar().popModal.open],
  [
    "price editor",
    () => handlePriceEditInput({ action: EnumPriceEditInputAction.Open, value: 5 }),
    () => handlePriceEditInput().action === EnumPriceEditInputAction.Open,
  ],
  ["filter", () => filterModalVar({ ...filterModalVar(), open: true }), () => filterModalVar().open],
  ["sheet in the page", () => handleOpenModalBottomInPage("KbPayTermsOfPurchase"), () => modalBottomInPageVar().open],
];
const openLayers = () => layers.filter(([, , isOpen]) => isOpen()).map(([name]) => name);

test("each press closes the top overlay, and the last press reaches the navigator", () => {
  const names = layers.map(([name]) => name);
  for (const [, open] of layers) open();
  for (const index of names.keys()) {
    expect(openLayers()).toEqual(names.slice(index));
    expect(handleBackKey()).toBe(true);
  }
  expect(openLayers()).toEqual([]);
  expect(handleBackKey()).toBe(false);
});

test("a screen that blocks the key also keeps its popups open", () => {
  blockAndroidBackButton(true);
  openPopup({ open: true });
  expect(handleBackKey()).toBe(true);
  expect(openLayers()).toEqual(["center popup"]);
});

test.each([
  [Mode.CLOSE_POPUP_WITH_BOTTOMSHEET, []],
  [Mode.DEFAULT, ["confirm popup"]],
])("in mode %i the bottom modal closes and %j stays open", (mode, left) => {
  setBackMode(mode);
  handleOpenBottomModal("DeliveryAdd");
  handleModalVarPop({ open: true });
  handleBackKey();
  expect(openLayers()).toEqual(left);
});

test.each([
  [Mode.PURCHASE_IAMPORT_INBOUND, Mode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED, "구매를 취소하시겠어요?"],
  [
    Mode.SCREEN_SNS_IMAGE_GALLERY_INBOUND,
    Mode.SCREEN_SNS_IMAGE_GALLERY_OUTBOUND_CONFIRMED,
    "글 작성을 취소하시겠습니까?",
  ],
])("mode %i asks each time before the screen is left, until the user confirms", (inbound, outbound, title) => {
  setBackMode(inbound);
  handleBackKey();
  expect(modalVar().popModal).toMatchObject({ open: true, title });
  handleBackKey();
  expect(modalVar().popModal.open).toBe(false);
  handleBackKey();
  modalVar().popModal.onClick?.("");
  expect(backHandlerActionVar().type).toBe(outbound);
});

test.each([
  [Mode.PURCHASE_COMPLETE, true, Mode.PURCHASE_COMPLETE],
  [Mode.BACK_OR_HOME_INBOUND, true, Mode.BACK_OR_HOME_OUTBOUND],
  [Mode.BACK_OR_HOME_OUTBOUND, false, Mode.BACK_OR_HOME_OUTBOUND],
  [Mode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED, false, Mode.PURCHASE_IAMPORT_OUTBOUND_CONFIRMED],
])("without overlays, mode %i handles the press: %s", (mode, isHandled, next) => {
  setBackMode(mode);
  expect(handleBackKey()).toBe(isHandled);
  expect(backHandlerActionVar().type).toBe(next);
});
