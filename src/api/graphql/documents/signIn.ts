/*
 * Defines the requests that start and end a session and register a device for push messages. The
 * three provider sign-ins differ in their input but share one result fragment, so one handler can
 * process the answers of all three.
 */
import { graphql } from "../pd";

/**
 * The outcome arrives as data, so a caller should check isSuccess and needSignUp before it uses
 * accessToken, and not rely on GraphQL errors alone.
 */
const SIGN_IN_FIELDS = graphql(`
  fragment SignInFields on SignInResult {
    accessToken
    errorMessage
    isSuccess
    needSignUp
  }
`);

export const USER_SIGN_IN_WITH_APPLE = graphql(
  `
    mutation UserSignInWithApple($signInWithApple: UserSignInWithAppleInput!) {
      userSignInWithApple(signInWithApple: $signInWithApple) { ...SignInFields }
    }
  `,
  [SIGN_IN_FIELDS],
);

export const USER_SIGN_IN_WITH_NAVER = graphql(
  `
    mutation UserSignInWithNaver($signInWithNaver: UserSignInWithNaverInput!) {
      userSignInWithNaver(signInWithNaver: $signInWithNaver) { ...SignInFields }
    }
  `,
  [SIGN_IN_FIELDS],
);

export const USER_SIGN_IN_WITH_KAKAO = graphql(
  `
    mutation Mutation($signInWithKakao: UserSignInWithKakaoInput!) {
      userSignInWithKakao(signInWithKakao: $signInWithKakao) { ...SignInFields }
    }
  `,
  [SIGN_IN_FIELDS],
);

/**
 * Returns a bare value without the isSuccess and errorMessage fields, so the handler for provider
 * sign-ins doesn't fit it.
 */
export const USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION = graphql(`
  mutation UserGetAccessTokenByAccountWithIdentityCertification($signUpInput: SignUpInput!) {
    userGetAccessTokenByAccountWithIdentityCertification(signUpInput: $signUpInput)
  }
`);

export const USER_GET_APPLE_AUTH_CALLBACK_URL = graphql(`
  query UserGetAppleAuthCallbackUrl {
    userGetAppleAuthCallbackUrl
  }
`);

/**
 * Sent as a query although it takes device data, so the client's caching rules for queries apply
 * to it.
 */
export const USER_SIGN_OUT_2308 = graphql(`
  query Query($upsertDeviceArgs: UpsertDeviceArgs!) {
    userSignOut2308(upsertDeviceArgs: $upsertDeviceArgs) { id }
  }
`);

/** @notUsedYet */
export const USER_SIGN_OUT = graphql(`
  query UserSignOut {
    userSignOut { id }
  }
`);

/**
 * The root field gives a plain value, so no selection follows it.
 */
export const USER_REGISTER_FCM = graphql(`
  mutation Mutation($registerFirebaseCloudMessaging: UserRegisterFirebaseCloudMessagingInput!) {
    userRegisterFirebaseCloudMessaging(registerFirebaseCloudMessaging: $registerFirebaseCloudMessaging)
  }
`);

/** @notUsedYet */
export const GET_FIREBASE_CHAT_COUNT = graphql(`
  query Query {
    chat: firebaseGetTotalChatUnreadCountWithUser
  }
`);

/** @notUsedYet */
export const FB_CHECK_AUTH_TOKEN_DIRECT = graphql(`
  query Query($token: String!) {
    firebaseCheckAuthToken(token: $token)
  }
`);

/** @notUsedYet */
export const FB_CREATE_AUTH_TOKEN_DIRECT = graphql(`
  query Query {
    firebaseCreateAuthToken
  }
`);
