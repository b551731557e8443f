import type { Page } from "@playwright/test";
import { doubleTap } from "./support/clock";
import { expect, test } from "./support/fixtures";
import { outlastTimers } from "./support/gestures";
import { button, checkbox, expectTab, goBack, tab } from "./support/locators";
import { answerRequests, dropNext, holdAnswers, nextAnswer, refuseRequests, sentVariables } from "./support/requests";
import {
  agreeToSignUpTerms,
  answerIdentityService,
  closeWelcome,
  identityService,
  signIn,
  UNREGISTERED,
} from "./support/signIn";

const inviteCode = (page: Page) => page.getByRole("textbox", { name: "친구초대 코드" });
const stored = (page: Page) => page.evaluate(() => Object.keys(localStorage).join());

test("an unregistered user who likes an item signs up, and then the like is saved", async ({ page, operator }) => {
  const heart = page.getByRole("switch", { name: "관심 아이템" }).first();
  const sent = sentVariables(page);
  await page.goto("/");
  await heart.tap();
  await signIn(page, UNREGISTERED);

  await checkbox(page, "만 14세").tap();
  await checkbox(page, "서비스 이용약관").tap();
  await expect(button(page, "동의하고 가입하기")).toBeDisabled();
  await checkbox(page, "개인정보 수집 및 이용 동의").first().tap();
  await button(page, "동의하고 가입하기").tap();
  await button(page, "나중에").tap();
  await answerIdentityService(page, "취소");
  await expect(page.locator("iframe")).toHaveCount(0);
  expect(await stored(page)).toContain("@veskAccessToken");

  await button(page, "동의하고 가입하기").tap();
  await button(page, "동의 후 가입").tap();
  await answerIdentityService(page, "인증하기");

  // Selects a brand, deselects it, and selects another one just before continuing.
  await Promise.all([nextAnswer(page, "userFollowDesigner"), checkbox(page, "샤넬").tap()]);
  expect(sent("userFollowDesigner")).toHaveLength(1);
  const unfollowed = nextAnswer(page, "userUnfollowDesigner");
  await checkbox(page, "샤넬").tap();
  await checkbox(page, "에르메스").tap();
  await button(page, "다음").tap();
  await expect.poll(() => sent("userFollowDesigner")).toHaveLength(2);
  await unfollowed;
  expect(sent("userUnfollowDesigner")).toHaveLength(1);
  await expect
    .poll(() => sent("userParticipateBrandFollowCampaign"))
    .toEqual([
      {
        userParticipateBrandFollowCampaignInput: {
          designerIds: [Object(sent("userFollowDesigner")[1]).followDesigner.designerId],
        },
      },
    ]);

  await page.getByRole("textbox", { name: "카페 아이디" }).pressSequentially("my cafe_가1");
  await inviteCode(page).pressSequentially("NO-CODE");
  await button(page, "완료").tap();
  await expect(page.getByRole("alert")).toHaveText("유효하지 않은 초대코드입니다.");
  expect(sent("userInsertOradelNaverCafeId")).toEqual([{ oradelNaverCafeId: "mycafe_1" }]);
  await expect(inviteCode(page)).toHaveValue("NOCODE");
  await page.getByRole("textbox", { name: "카페 아이디" }).pressSequentially("2");
  await expect(page.getByRole("alert")).toHaveCount(0);

  await goBack(page);
  await expect(checkbox(page, "에르메스")).toBeChecked();
  await expect(checkbox(page, "샤넬")).not.toBeChecked();
  await button(page, "다음").tap();
  await expect(inviteCode(page)).toHaveValue("");
  await button(page, "완료").tap();
  await closeWelcome(page);
  await expect(heart).toBeChecked();

  expect(sent("WithIdentityCertification")).toMatchObject([
    {
      signUpInput: {
        userMarketingAcceptance: { isNotificationEnabled: true, isEmailEnabled: true, isSmsEnabled: true },
        userMarketingConsentPersonalInfo: { isAgreement: true },
      },
    },
  ]);
  await expect.poll(() => operator.reportsAsText("attribution")).toContain('"af_registration_method":"naver"');
});

test("a double tap skips no step of the sign-up, and going back from the last one cancels its completion", async ({
  page,
}) => {
  const sent = sentVariables(page);
  await page.clock.install();
  await page.goto("/");
  await tab(page, "관심").tap();
  await signIn(page, UNREGISTERED);
  await agreeToSignUpTerms(page);
  await answerIdentityService(page, "인증하기");
  await expect(checkbox(page, "샤넬")).toBeVisible();
  await doubleTap(button(page, "다음"));
  await page.getByRole("textbox", { name: "카페 아이디" }).fill("mycafe");
  await inviteCode(page).fill("FRIEND1");
  const saving = await holdAnswers(page, "userInsertOradelNaverCafeId");
  await button(page, "완료").tap();
  await expect.poll(saving.count).toBe(1);
  await goBack(page);

  saving.release();
  await outlastTimers(page, 1000);
  await expect(checkbox(page, "샤넬")).toBeVisible();
  expect(sent("userParticipateInvitationCampaign")).toEqual([]);
});

test("leaving the sign-up before the account exists deletes the token", async ({ page }) => {
  await page.goto("/");
  await tab(page, "관심").tap();
  await signIn(page, UNREGISTERED);
  await agreeToSignUpTerms(page);
  await answerIdentityService(page, "정보가 맞지 않아 실패");
  await expect(identityService(page).getByRole("alert")).toContainText("일치하지 않습니다");

  // The back key closes the certification, but not the sign-up.
  await page.goBack();
  await expect(page.locator("iframe")).toHaveCount(0);
  await page.goBack();
  await goBack(page);
  await expectTab(page, "홈");
  await expect.poll(() => stored(page)).not.toMatch(/@veskAccessToken|@veskUserData/);
});

test("a sign-up with a known phone number signs in the existing user, who can skip the optional steps", async ({
  page,
}) => {
  await refuseRequests(page, "userNeedToBrandFollowCampaign");
  await page.goto("/");
  await tab(page, "관심").tap();
  await signIn(page, UNREGISTERED);
  await agreeToSignUpTerms(page);
  const refusal = { errors: [{ message: { title: "가입할 수 없습니다.", alert: "인증 시간이 지났습니다." } }] };
  await answerRequests(page, "WithIdentityCertification", refusal, 1);
  await answerIdentityService(page, "한남동옷장");
  await expect(page.getByText("인증 시간이 지났습니다.")).toBeVisible();
  await button(page, "확인").tap();
  await button(page, "동의하고 가입하기").tap();
  await button(page, "확인").tap();

  const sent = sentVariables(page);
  await refuseRequests(page, "UserGetUser");
  await dropNext(page, "answer", "WithIdentityCertification");
  await answerIdentityService(page, "한남동옷장");

  // The account already exists. Nobody has to press "다시 시도": the app repeats only what has failed.
  await expect(page.getByText("회원 정보를 불러오지 못했습니다.")).toBeVisible();
  const attempts = sent("WithIdentityCertification");
  expect(attempts).toEqual([attempts[0], attempts[0]]);
  await page.unrouteAll();
  await refuseRequests(page, "userNeedToBrandFollowCampaign");
  await expect(inviteCode(page)).toBeVisible();
  expect(sent("WithIdentityCertification")).toHaveLength(2);
  await expect(page.getByRole("progressbar", { name: "가입 단계" })).toHaveCount(0);
  await goBack(page);
  await button(page, "계속 진행").tap();
  await goBack(page);
  await button(page, "나가기").tap();
  await closeWelcome(page);

  await expectTab(page, "관심");
  const storage = await page.evaluate(() => ({ ...localStorage }));
  expect(storage["VeskStorage/@veskUserInfo"]).toContain("한남동옷장");
  expect(storage["VeskStorage/@certifiactionStep"]).toContain("6");
});
