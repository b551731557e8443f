// @vitest-environment jsdom
import { Provider as AtomProvider } from "jotai";
import { act } from "react";
import { expect, test } from "vitest";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";
import { useTypedText } from "./typedText";

/** Opens the input as after a restart of the app. */
function openField(userId: string, subject: Parameters<typeof useTypedText>[0], initial?: string) {
  // The user is global state, so the most recent `openField` call decides who is signed in, also
  // for fields opened before.
  userVar({ id: userId });
  // The Jotai provider gives each opened field its own store, so atom values from an earlier field
  // do not carry over.
  const drawings = renderHook(() => useTypedText(subject, initial), AtomProvider);
  return {
    text: () => drawings.at(-1)?.text,
    type: (text: string) => act(() => drawings.at(-1)?.setText(text)),
    confirm: (text: string) => act(() => void drawings.at(-1)?.clearSent(text)),
    /** Returns the function that ends the sending. */
    send() {
      let end = (_isSent: boolean) => {};
      // The executor runs synchronously, so `end` already resolves this promise when `send`
      // returns.
      const sending = new Promise<boolean>((resolve) => {
        end = resolve;
      });
      act(() => void drawings.at(-1)?.sendText(() => sending));
      // The async `act` lets the work that follows the promise finish before the test reads the
      // field.
      return (isSent: boolean) => act(async () => end(isSent));
    },
  };
}

test("an unsent text is restored only for the same user and subject, until it is sent", () => {
  openField("one", "chat/1").type("오늘 볼");
  expect(openField("one", "chat/2").text()).toBe("");
  expect(openField("two", "chat/1").text()).toBe("");

  const field = openField("one", "chat/1");
  expect(field.text()).toBe("오늘 볼");
  field.type("오늘 볼까요?");
  // This confirms the older text while the field already holds a longer one, so the newer text
  // must stay. The second confirmation matches and clears it.
  field.confirm("오늘 볼");
  expect(openField("one", "chat/1").text()).toBe("오늘 볼까요?");
  field.confirm("오늘 볼까요?");
  expect(openField("one", "chat/1").text()).toBe("");
});

// A failed text returns in front of what was typed later: with the outcomes false and true, 하나
// comes back before 셋, joined by a line break.
test.each([
  ["both are sent", [true, true], "셋"],
  ["the first one fails", [false, true], "하나\n셋"],
  ["the second one fails", [true, false], "둘\n셋"],
])("two texts are out of the field while they are sent; when %s, it shows the rest", async (_, outcomes, rest) => {
  const field = openField("one", "comments/1");
  const endings = ["하나", "둘"].map((text) => {
    field.type(text);
    const end = field.send();
    expect(field.text()).toBe("");
    return end;
  });
  field.type("셋");
  // Reopened while both are still being sent, the field shows all three texts in typing order, so
  // a restart loses none of them.
  expect(openField("one", "comments/1").text()).toBe("하나\n둘\n셋");

  for (const [index, end] of endings.entries()) await end(outcomes[index] ?? false);
  expect(field.text()).toBe(rest);
  expect(openField("one", "comments/1").text()).toBe(rest);
  field.type("");
});

test("an emptied text stays empty, even with an initial text", () => {
  openField("one", "comment/1", "예뻐요").type("");
  // An emptied text has to be told apart from no saved text at all, or the initial 예뻐요 would
  // reappear.
  expect(openField("one", "comment/1", "예뻐요").text()).toBe("");
});
