import graphqlClient from "@/api/graphql/client";
import {
  USER_SIGN_IN_WITH_APPLE,
  USER_SIGN_IN_WITH_KAKAO,
  USER_SIGN_IN_WITH_NAVER,
} from "@/api/graphql/documents/signIn";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { AppleCredential } from "@/features/signIn/providers";

/** Shows the shop what a service handed out. Its answer is undefined when it could not be asked. */
export const exchangeToken = {
  async naver(naverAccessToken: string) {
    const variables = { signInWithNaver: { naverAccessToken } };
    const answer = await graphqlClient.mutate({ mutation: USER_SIGN_IN_WITH_NAVER, variables }).catch(() => undefined);
    return answer?.data?.userSignInWithNaver;
  },

  async kakao(kakaoAccessToken: string) {
    const variables = { signInWithKakao: { kakaoAccessToken } };
    const answer = await graphqlClient.mutate({ mutation: USER_SIGN_IN_WITH_KAKAO, variables }).catch(() => undefined);
    return answer?.data?.userSignInWithKakao;
  },

  async apple(signInWithApple: AppleCredential) {
    const variables = { signInWithApple };
    const answer = await graphqlClient.mutate({ mutation: USER_SIGN_IN_WITH_APPLE, variables }).catch((error) => {
      sendError(EnumResolverName.userSignInWithApple, error);
    });
    return answer?.data?.userSignInWithApple;
  },
};

export type SignInAnswer = Awaited<ReturnType<(typeof exchangeToken)["naver"]>>;
