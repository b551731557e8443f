import { readForm } from "../http/form";
import { json, type Routes } from "../http/router";
import { Markup, markup } from "../outside/pages/markup";
import { page, withSeparateOrigin } from "../outside/pages/page";
import { type CafeArticle, cafeArticles, findArticle } from "../world/cafe";
import { randomDigits } from "../world/ids";

const cafePage = (title: string, content: Markup) =>
  withSeparateOrigin(
    page({ title, accent: "#03c75a", content: markup`<div class="bar">오라델 카페</div><main>${content}</main>` }),
  );

const deletedArticlePage = () => cafePage("오라델 카페", markup`<p>삭제된 글입니다.</p>`);

function saleStateLabel(isOnSale?: boolean): string {
  if (isOnSale === undefined) return "공지";
  return isOnSale ? "판매중" : "거래완료";
}

function articlePage({ subject, contentHtml, isOnSale }: CafeArticle): Response {
  return cafePage(
    subject,
    markup`<h1>${subject}</h1><p class="hint">${saleStateLabel(isOnSale)}</p><section>${new Markup(contentHtml)}</section>`,
  );
}

/** The outside community: its web pages, the addresses that the shop crawls, and its public API. */
export const cafeRoutes: Routes = {
  "GET /cafe/articles/:id"({ params, world }) {
    const article = findArticle(world, params.id);
    return article ? articlePage(article) : deletedArticlePage();
  },

  "GET /cafe/articles/:id/contents"({ params, world }) {
    const article = findArticle(world, params.id);
    if (!article) return json({ result: { errorCode: "4004" } }, { status: 404 });
    const { subject, contentHtml, isOnSale } = article;
    return json({ result: { article: { subject, contentHtml }, saleInfo: { isOnSale } } });
  },

  "GET /cafe/:club/:menu": ({ params, world }) =>
    cafePage(
      "오라델 카페",
      markup`${cafeArticles(world)
        .filter(({ menuId }) => menuId === undefined || menuId === params.menu)
        .map(({ id, subject }) => markup`<section><a href="/cafe/articles/${id}">${subject}</a></section>`)}`,
    ),

  /** On failure the real API sends a number as `status` where success sends a text. */
  async "POST /cafe/v1/cafe/:club/menu/:menu/articles"({ params, request, world }) {
    if (!request.headers.get("authorization")) return json({ message: { status: "401", error: { code: "024" } } });
    const form = await readForm(request);
    const text = (name: string) => decodeURI(String(form.get(name) ?? ""));
    const { id } = world.cafePosts.add({
      id: randomDigits(7),
      menuId: params.menu,
      subject: text("subject"),
      contentHtml: text("content"),
      isOnSale: true,
    });
    return json({ message: { status: "200", result: { articleUrl: `${world.origin}/cafe/articles/${id}` } } });
  },

  "POST /cafe/v1/cafe/:club/members": () => json({ message: { status: "200", result: { msg: "Success" } } }),
};
