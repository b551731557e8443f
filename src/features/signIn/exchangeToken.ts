import graphqlClient from "@/api/graphql/client";
import {
  USER_SIGN_IN_WITH_APPLE,
  USER_SIGN_IN_WITH_KAKAO,
  USER_SIGN_IN_WITH_NAVER,
} from "@/api/graphql/documents/signIn";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import type { AppleCredential } from "@/features/signIn/providers";
import { describeFailure } from "@/ui/overlay/popup/showFailure";
import { showMessagePopup } from "@/ui/overlay/popup/showMessagePopup";

/** In a popup, because the sheet covers toasts. */
export function explainFailedSignIn(error: unknown) {
  showMessagePopup("로그인하지 못했습니다.", describeFailure(error).message);
}

/** Sends a provider's token to the server. */
export const exchangeToken = {
  async naver(naverAccessToken: string) {
    const variables = { signInWithNaver: { naverAccessToken } };
    const { data } = await graphqlClient.mutate({ mutation: USER_SIGN_IN_WITH_NAVER, variables });
    return data?.userSignInWithNaver;
  },

  async kakao(kakaoAccessToken: string) {
    const variables = { signInWithKakao: { kakaoAccessToken } };
    const { data } = await graphqlClient.mutate({ mutation: USER_SIGN_IN_WITH_KAKAO, variables });
    return data?.userSignInWithKakao;
  },

  async apple(signInWithApple: AppleCredential) {
    const variables = { signInWithApple };
    const answering = graphqlClient.mutate({ mutation: USER_SIGN_IN_WITH_APPLE, variables });
    answering.catch((error) => sendError(EnumResolverName.userSignInWithApple, error));
    return (await answering).data?.userSignInWithApple;
  },
};

export type SignInAnswer = Awaited<ReturnType<(typeof exchangeToken)["naver"]>>;
