/*
 * Runs a simulated customer service chat. The page is rebuilt from the messages kept for the
 * `device` in the query, and its form posts back to the same address, so the conversation is held
 * by the world and not by the page.
 */
import type { Routes } from "../../http/router";
import type { ChatMessage } from "../customerChat";
import { markup } from "./markup";
import { closingPage, page, readForm } from "./page";

const GREETING = "안녕하세요. 무엇을 도와드릴까요?";
const AUTOMATIC_ANSWER = "문의가 접수되었습니다. 상담원이 확인하고 답변드릴게요.";

const bubble = (from: ChatMessage["from"], text: string) => markup`<p class="bubble ${from}">${text}</p>`;

export const customerChatRoutes: Routes = {
  async "POST /outside/customer-chat/boot"({ request, url, world }) {
    world.outside.customerChat.boot(url.searchParams.get("device") ?? "", await request.json());
    return new Response(null, { status: 204 });
  },

  "GET /outside/customer-chat"({ url, world }) {
    const messages = world.outside.customerChat.messagesOf(url.searchParams.get("device") ?? "");
    return page({
      title: "고객센터 상담",
      accent: "#4b50e6",
      content: markup`
<form method="post">
<div class="bar"><span>고객센터</span><button name="close" value="yes" formnovalidate>닫기</button></div>
<main>
${bubble("staff", GREETING)}
${messages.map(({ from, text }) => bubble(from, text))}
<label>메시지<textarea name="text" required class="letter"></textarea></label>
<button class="main">보내기</button>
</main>
</form>`,
    });
  },

  async "POST /outside/customer-chat"({ request, url, world }) {
    const form = await readForm(request);
    // The close button skips validation, so it can arrive with an empty text. Returning here keeps
    // that text out of the conversation.
    if (form.has("close")) return closingPage(undefined);
    const device = url.searchParams.get("device") ?? "";
    const chat = world.outside.customerChat;
    // Has to be read before the write below, after which the list is no longer empty and the
    // automatic answer would not be sent.
    const isFirst = chat.messagesOf(device).length === 0;
    chat.write(device, "customer", form.get("text") ?? "");
    if (isFirst) chat.write(device, "staff", AUTOMATIC_ANSWER);
    // The redirect is followed with a GET that renders the new messages. Keeping the query keeps
    // the device.
    return new Response(null, { status: 303, headers: { location: url.pathname + url.search } });
  },
};
