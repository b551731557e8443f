import type { LocalWorld } from "../localWorld";
import type { Provider } from "../outside/signIns";
import { createAccount } from "../world/accounts";
import { newId } from "../world/ids";
import { titledRefusal } from "../world/refusal";
import { certificationSteps, noInterests, type User } from "../world/users";
import { giveWelcomeGifts } from "../world/welcomeGifts";
import type { GraphqlContext, Operations } from "./context";
import { userRecord } from "./records/users";

/** Creates a user whose identity is not certified yet. */
function createUser(world: LocalWorld): User {
  const now = Date.now();
  const user = world.users.add({
    id: newId("UR"),
    nickname: `베스커${newId("").slice(0, 5)}`,
    name: "",
    phoneNumber: "",
    status: "ACTIVE",
    isCertified: false,
    sellerLevel: "UNRANKED",
    sellerCertification: certificationSteps(false),
    inviteCode: newId("").slice(0, 6),
    ...noInterests(),
    createdAt: now,
  });
  world.accounts.add(createAccount(user.id, now));
  return user;
}

/** Forgets the phone of the last session, so that notifications stop there and the app registers the new one. */
function openSession(world: LocalWorld, userId: string): string {
  world.accounts.getOrThrow(userId).pushToken = undefined;
  return world.sessions.createToken(userId);
}

function signIn(provider: Provider, token: string | null | undefined, { world }: GraphqlContext) {
  const providerAccount = world.outside.signIns.check(provider, token ?? "");
  if (!providerAccount)
    return { isSuccess: false, needSignUp: false, errorMessage: "로그인 정보를 확인할 수 없습니다." };
  const member = world.users.get(providerAccount.userId);
  const user = member && member.status !== "DELETED" ? member : createUser(world);
  providerAccount.userId = user.id;
  return { isSuccess: true, needSignUp: !user.isCertified, accessToken: openSession(world, user.id) };
}

export const signInOperations = {
  userSignInWithApple: ({ signInWithApple }, context) => signIn("apple", signInWithApple.idToken, context),
  userSignInWithNaver: ({ signInWithNaver }, context) => signIn("naver", signInWithNaver.naverAccessToken, context),
  userSignInWithKakao: ({ signInWithKakao }, context) => signIn("kakao", signInWithKakao.kakaoAccessToken, context),
  userGetAppleAuthCallbackUrl: () => "/outside/sign-in/apple",

  /**
   * Certifies the new user's identity. If the phone number belongs to an existing user, signs in as that user instead.
   */
  userGetAccessTokenByAccountWithIdentityCertification({ signUpInput }, { world, visitor }) {
    const certification = world.outside.certifications.get(signUpInput.iamportCertificationToken);
    if (!certification) throw titledRefusal("본인인증에 실패했습니다.", "인증 정보를 찾을 수 없습니다.");
    const { name, phoneNumber } = certification;
    const member = world.users.all.find(
      (user) => user.isCertified && user.status !== "DELETED" && user.phoneNumber === phoneNumber,
    );
    if (member) return openSession(world, member.id);

    const user = visitor && !visitor.isCertified ? visitor : createUser(world);
    Object.assign(user, { name, phoneNumber, isCertified: true });
    const { marketing } = world.accounts.getOrThrow(user.id);
    const { userMarketingAcceptance: accepted, userMarketingConsentPersonalInfo: personal } = signUpInput;
    const consent = (isGiven: boolean | null | undefined) => ({ isGiven: isGiven ?? false, at: Date.now() });
    marketing.notification = consent(accepted?.isNotificationEnabled);
    marketing.email = consent(accepted?.isEmailEnabled);
    marketing.sms = consent(accepted?.isSmsEnabled);
    world.accounts.getOrThrow(user.id).personalInfoUse = personal ? consent(personal.isAgreement) : undefined;
    giveWelcomeGifts(world, user.id);
    return openSession(world, user.id);
  },

  userRegisterFirebaseCloudMessaging({ registerFirebaseCloudMessaging }, { account }) {
    account.pushToken = registerFirebaseCloudMessaging.firebaseCloudMessagingId;
    return true;
  },

  userSignOut: signOut,
  userSignOut2308: signOut,
  firebaseCheckAuthToken: ({ token }, { world }) => world.sessions.check(token).state === "signedIn",
  firebaseCreateAuthToken: (_args, { user }) => user.id,
} satisfies Operations<"pd">;

function signOut(_args: unknown, context: GraphqlContext) {
  const { visitor, world } = context;
  if (visitor) world.accounts.getOrThrow(visitor.id).pushToken = undefined;
  context.endSession();
  return visitor && userRecord(visitor, context);
}
