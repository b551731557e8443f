// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import graphqlClient, { cache } from "@/api/graphql/client";
import { startShop } from "@/api/graphql/shop.fixture";
import {
  createAddress,
  deleteAddress,
  fetchAddresses,
  setDefaultAddress,
  updateAddress,
} from "@/features/addresses/addressBook";
import { valuesOf } from "@/features/addresses/form/addressValues";
import { reloadAddress } from "@/features/checkout/address/reloadAddress";
import { reloadBanks } from "@/features/checkout/virtualAccount/useGetBankList";
import { useTermsAgreement } from "@/features/paymentTerms/useTermsAgreement";
import { createAccount, deleteAccount, setDefaultAccount } from "@/features/payoutAccounts/accountBook";
import { completePictureUpload, saveProfileFields } from "@/features/settings/profile/saveProfile";
import { useSignUpFront } from "@/features/signUp/useSignUpFront";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook, unmountHook } from "@/platform/renderHook.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { purchaseInfoVar } from "@/state/buying/checkout";
import { StateProviders } from "@/state/providers.fixture";
import { handleUserVarShippingAddresses, userShippingAddressVar, userVar } from "@/state/user/session";
import { NEWCOMER_ID, SELLER_ID } from "../../operator/world/seed/people";

const address = {
  ...valuesOf(),
  name: "박도윤",
  phoneNumber: "01012345678",
  postalCode: "06035",
  roadAddress: "서울 강남구 가로수길 43",
};
const account = { bankAccountType: "WOORI", bankAccountHolder: "박도윤", bankAccountNumber: "100212345678" } as const;
const asDefault = { isDefault: true };

async function agreeToTerms() {
  const shown = renderHook(() => useTermsAgreement(() => {}), StateProviders);
  await eventually(async () => expect(await act(async () => shown.at(-1)?.isWaiting)).toBe(false));
  unmountHook();
  await shown.at(-1)?.agree();
}

async function sendCafeId() {
  const shown = renderHook(useSignUpFront, StateProviders);
  unmountHook();
  await shown.at(-1)?.onInsertOradelNaverCafeId("doyun");
}

type Ids = { addressId: string; accountId: string; imageId: string };

/** Each call, with the field whose answer arrives late. */
const requests: [string, (ids: Ids) => Promise<unknown>][] = [
  ["userCreateShippingAddress", () => createAddress(address, asDefault)],
  ["userUpdateShippingAddress", ({ addressId }) => updateAddress(addressId, address, asDefault)],
  ["userSetDefaultShippingAddress", ({ addressId }) => setDefaultAddress(addressId)],
  ["userDeleteShippingAddress", ({ addressId }) => deleteAddress(addressId)],
  ["userListShippingAddresses", reloadAddress],
  ["userListShippingAddresses", () => fetchAddresses().then(handleUserVarShippingAddresses, () => undefined)],
  ["userCreateSettlementMethod", () => createAccount(account, asDefault)],
  ["userSetDefaultSettlement", ({ accountId }) => setDefaultAccount(accountId)],
  ["userDeleteSettlementMethod", ({ accountId }) => deleteAccount(accountId)],
  ["userListSettlementMethods", reloadBanks],
  ["userGetUser", () => saveProfileFields({ nickname: "저녁의옷장" })],
  ["userCompleteImageUpload", ({ imageId }) => completePictureUpload(imageId)],
  ["agreeSellerCertificationAgreements", agreeToTerms],
  ["userAgreeBrandPayTerms", agreeToTerms],
  ["userInsertOradelNaverCafeId", sendCafeId],
];

test.each(requests)(
  "an answer to %s that arrives after another user has signed in does not change their data",
  async (field, send) => {
    const { world } = await startShop(SELLER_ID);
    userVar({ id: SELLER_ID });
    const { addresses, payouts } = world.accounts.getOrThrow(SELLER_ID);
    payouts.push(...payouts.map((payout) => ({ ...payout, id: "spare", isDefault: false })));
    const ids = { addressId: addresses[1]?.id ?? "", accountId: "spare", imageId: "IMAGE" };
    const image = world.users.getOrThrow(SELLER_ID).profileImage;
    world.uploads.add({
      id: "IMAGE",
      ownerId: SELLER_ID,
      imageType: "USER_PROFILE",
      targetType: "USER",
      targetId: "",
      image,
    });

    const serve = fetch;
    const writes = vi.spyOn(graphqlClient, "mutate");
    let lateAnswer: unknown;
    vi.stubGlobal("fetch", async (url: string, init: RequestInit) => {
      const answer = await serve(url, init);
      if (lateAnswer || !String(init.body).includes(field)) return answer;
      lateAnswer = await answer.clone().json();
      handleUserVarSignOut();
      VeskStorage.set(VeskStorageIds.AccessToken, world.sessions.createToken(NEWCOMER_ID));
      userVar({ id: NEWCOMER_ID });
      writes.mockClear();
      return answer;
    });
    await send(ids);

    expect(lateAnswer).toEqual({ data: expect.anything() });
    expect({
      user: userVar(),
      addresses: userShippingAddressVar(),
      checkout: purchaseInfoVar().selectedAddress,
      refundTo: purchaseInfoVar().selectedVirtualBankMethod?.refundVirtualBankAccountNumber,
      hasAgreed: isUserAgreedBrandPayTermsVar(),
    }).toEqual({ user: { id: NEWCOMER_ID }, addresses: [], hasAgreed: false });
    expect(JSON.stringify(cache.extract())).not.toMatch(/Settlement|ShippingAddress|UserEntity/);
    expect(writes, "mutations sent as the next user").not.toHaveBeenCalled();
  },
);
