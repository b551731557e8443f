// @vitest-environment jsdom
import { Provider as AtomProvider } from "jotai";
import { act } from "react";
import { expect, test } from "vitest";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";
import { useTypedText } from "./typedText";

/** Opens the input as after a restart of the app. */
function openField(userId: string, subject: Parameters<typeof useTypedText>[0], initial?: string) {
  userVar({ id: userId });
  const drawings = renderHook(() => useTypedText(subject, initial), AtomProvider);
  return {
    text: () => drawings.at(-1)?.text,
    type: (text: string) => act(() => drawings.at(-1)?.setText(text)),
    confirm: (text: string) => act(() => void drawings.at(-1)?.clearSent(text)),
  };
}

test("an unsent text is restored only for the same user and subject, until it is sent", () => {
  openField("one", "chat/1").type("오늘 볼");
  expect(openField("one", "chat/2").text()).toBe("");
  expect(openField("two", "chat/1").text()).toBe("");

  const field = openField("one", "chat/1");
  expect(field.text()).toBe("오늘 볼");
  field.type("오늘 볼까요?");
  field.confirm("오늘 볼");
  expect(openField("one", "chat/1").text()).toBe("오늘 볼까요?");
  field.confirm("오늘 볼까요?");
  expect(openField("one", "chat/1").text()).toBe("");
});

test("an emptied text stays empty, even with an initial text", () => {
  openField("one", "comment/1", "예뻐요").type("");
  expect(openField("one", "comment/1", "예뻐요").text()).toBe("");
});
