// @vitest-environment jsdom
import { beforeEach, expect, test } from "vitest";
import { backHandlerActionVar, EnumBackHandlerActionType as Mode, setBackMode } from "@/navigation/back/backMode";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { blockAndroidBackButton } from "@/state/shell/tabStacks";
import { hideConfirmPopup, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { coverScreen } from "@/ui/overlay/layer/coverScreen.fixture";

beforeEach(() => {
  setBackMode(Mode.DEFAULT);
  blockAndroidBackButton(false);
  hideConfirmPopup();
});

test("the key first closes what covers the screen, then does what the mode says", () => {
  setBackMode(Mode.BACK_OR_HOME_INBOUND);
  const close = coverScreen();
  expect(handleBackKey()).toBe(true);
  expect(close).toHaveBeenCalledWith("back");
  expect(backHandlerActionVar().type).toBe(Mode.BACK_OR_HOME_INBOUND);
  handleBackKey();
  expect(backHandlerActionVar().type).toBe(Mode.BACK_OR_HOME_OUTBOUND);
});

test("a screen that blocks the key also keeps its popups open", () => {
  blockAndroidBackButton(true);
  const close = coverScreen();
  expect(handleBackKey()).toBe(true);
  expect(close).not.toHaveBeenCalled();
  close();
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
  hideConfirmPopup();
  handleBackKey();
  modalVar().popModal.onClick?.("", () => true);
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
