/*
 * Simulates the sign-in pages of outside services. The GET lists the prepared people and a
 * newcomer; the POST turns the choice into a token and an account through `outside.signIns` and
 * hands them to the app in the form that fits the provider. A separate route tells whether an
 * Apple account is known.
 */
import type { Routes } from "../../http/router";
import { json } from "../../http/router";
import type { LocalWorld } from "../../localWorld";
import { isProvider, type Provider, providers } from "../signIns";
import { markup } from "./markup";
import { closingPage, page, readForm } from "./page";

const colors: Record<Provider, { accent: string; onAccent: string }> = {
  naver: { accent: "#03c75a", onAccent: "#ffffff" },
  kakao: { accent: "#fee500", onAccent: "#191919" },
  apple: { accent: "#000000", onAccent: "#ffffff" },
};

const unknownProvider = () => json({ message: "Unknown sign-in service" }, { status: 404 });

function signInPage(provider: Provider, appName: string, nonce: string, world: LocalWorld): Response {
  const people = world.preparedPeople.map(({ userId, description }) => ({
    userId,
    name: world.users.getOrThrow(userId).nickname,
    description,
  }));
  // The empty id stands for nobody in the shop. The POST turns it into undefined.
  const newPerson = { userId: "", name: "처음 온 사람", description: "아직 회원이 아닌 계정입니다." };

  // `isProvider` has to be checked before this page is built, because the colours and the name are
  // looked up by provider.
  return page({
    ...colors[provider],
    title: `${providers[provider]} 로그인`,
    content: markup`
<form method="post">
<input type="hidden" name="nonce" value="${nonce}">
<div class="bar"><span>${providers[provider]}</span><button name="cancel" value="yes">취소</button></div>
<main>
<h1>누구로 로그인할까요?</h1>
<p class="hint">${appName || "앱"}에 이 계정의 정보가 전달됩니다.</p>
${[...people, newPerson].map(
  ({ userId, name, description }) => markup`
<button class="choice" name="userId" value="${userId}"><strong>${name}</strong><span class="hint">${description}</span></button>`,
)}
</main>
</form>`,
  });
}

export const signInRoutes: Routes = {
  "GET /outside/sign-in/:provider"({ params, url, world }) {
    if (!isProvider(params.provider)) return unknownProvider();
    const { searchParams } = url;
    return signInPage(params.provider, searchParams.get("app") ?? "", searchParams.get("nonce") ?? "", world);
  },

  async "POST /outside/sign-in/:provider"({ params, request, world }) {
    if (!isProvider(params.provider)) return unknownProvider();
    const form = await readForm(request);
    // Has to come before the user is read: a cancelled form has no `userId`, which would otherwise
    // be taken for the newcomer and signed in.
    if (form.has("cancel")) return closingPage(undefined);

    // `||` rather than `??`, so that the newcomer's empty string becomes undefined as well as a
    // missing field.
    const userId = (form.get("userId") ?? "") || undefined;
    const { token, account } = world.outside.signIns.signIn(params.provider, userId);
    // Naver and Kakao get a pair of tokens. Apple's result below carries the account's id, an
    // identity token and an authorization code instead.
    if (params.provider !== "apple") return closingPage({ accessToken: token, refreshToken: `${token}-refresh` });
    // Comes from the hidden field that the GET filled from its query, so the app gets back the
    // nonce it opened the page with.
    const nonce = form.get("nonce") ?? "";
    return closingPage({ user: account.id, identityToken: token, authorizationCode: `code-${token}`, nonce });
  },

  "GET /outside/sign-in/apple/state"({ url, world }) {
    const isKnown = world.outside.signIns.hasAccount(url.searchParams.get("user") ?? "");
    return json({ state: isKnown ? "authorized" : "notFound" });
  },
};
