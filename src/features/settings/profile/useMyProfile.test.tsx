// @vitest-environment jsdom
import { act } from "react";
import { beforeEach, expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { useMyProfile } from "@/features/settings/profile/useMyProfile";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { handleUserVarSignIn, userVar } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";
import { bottomModalVar, handleCloseBottomModal, handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";
import { BUYER_ID } from "../../../../operator/world/seed/people";

let sheet: ReturnType<typeof useMyProfile> | undefined;

function Sheet() {
  sheet = useMyProfile();
  return null;
}

let navigation: ReturnType<typeof renderNavigators>;

function openSheet() {
  handleOpenBottomModal("MyProfile");
  act(() => navigation.navigate("ScreenMyPoint"));
}

beforeEach(() => {
  void handleUserVarSignIn({ id: BUYER_ID, nickname: "오후의수집가" });
  navigation = renderNavigators({ ScreenMyPoint: Sheet });
  openSheet();
});

test("a new nickname whose answer was lost counts as saved", async () => {
  const { injectFault } = await startShop(BUYER_ID);
  injectFault("userUpdateNickname", "answer lost");
  act(() => sheet?.change({ nickname: "저녁의수집가" }));
  await act(async () => sheet?.save());
  expect([userVar()?.nickname, sheet?.hint, bottomModalVar().open]).toEqual(["저녁의수집가", undefined, false]);
  expect(readStoredRecord<UserRecord>(VeskStorageIds.UserInfo)?.nickname, "at the next start").toBe("저녁의수집가");
});

test("a late answer does not close a sheet that was opened after the request", async () => {
  await startShop(BUYER_ID);
  act(() => sheet?.change({ nickname: "저녁의수집가" }));
  let saved: Promise<void> | undefined;
  act(() => {
    saved = sheet?.save();
  });
  act(() => navigation.goBack());
  handleCloseBottomModal();
  openSheet();
  await act(async () => saved);
  expect([userVar()?.nickname, bottomModalVar().open]).toEqual(["저녁의수집가", true]);
});

test("an invalid nickname keeps the sheet open while the other changes are saved", async () => {
  await startShop(BUYER_ID);
  act(() => sheet?.change({ nickname: "저녁의 수집가", oradelNaverCafeId: "evening" }));
  await act(async () => sheet?.save());
  expect(userVar()).toMatchObject({ nickname: "오후의수집가", oradelNaverCafeId: "evening" });
  expect([sheet?.form.nickname, sheet?.hint, bottomModalVar().open]).toEqual([
    "저녁의 수집가",
    expect.stringContaining("띄어쓰기"),
    true,
  ]);
});
