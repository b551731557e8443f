// @vitest-environment jsdom
import { act } from "react";
import { beforeEach, expect, test } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { useMyProfile } from "@/features/settings/profile/useMyProfile";
import { showNavigators } from "@/navigation/navigators/navigators.fixture";
import { userVar } from "@/state/person/session";
import { bottomModalVar, handleCloseBottomModal, handleOpenBottomModal } from "@/ui/popup/bottomModal";
import { BUYER_ID } from "../../../../operator/world/seed/people";

let sheet: ReturnType<typeof useMyProfile> | undefined;

function Sheet() {
  sheet = useMyProfile();
  return null;
}

let navigation: ReturnType<typeof showNavigators>;

function openSheet() {
  handleOpenBottomModal("MyProfile");
  act(() => navigation.navigate("ScreenMyPoint"));
}

beforeEach(() => {
  userVar({ id: BUYER_ID, nickname: "오후의수집가" });
  navigation = showNavigators({ ScreenMyPoint: Sheet });
  openSheet();
});

test("a new name whose answer was lost is not refused", async () => {
  const { disturb } = await serveShop(BUYER_ID);
  disturb("userUpdateNickname", "answer lost");
  act(() => sheet?.change({ nickname: "저녁의수집가" }));
  await act(async () => sheet?.save());
  expect([userVar()?.nickname, sheet?.hint, bottomModalVar().open]).toEqual(["저녁의수집가", undefined, false]);
});

test("a late answer does not close the sheet that was opened since", async () => {
  await serveShop(BUYER_ID);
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
