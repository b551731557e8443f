// @vitest-environment jsdom
import { Provider as AtomProvider } from "jotai";
import { act } from "react";
import { expect, test } from "vitest";
import { showHook } from "@/platform/showHook.fixture";
import { userVar } from "@/state/person/session";
import { useTypedText } from "./typedText";

/** Opens the field in a new run of the app. */
function openField(userId: string, subject: Parameters<typeof useTypedText>[0], initial?: string) {
  userVar({ id: userId });
  const drawings = showHook(() => useTypedText(subject, initial), AtomProvider);
  return {
    text: () => drawings.at(-1)?.text,
    type: (text: string) => act(() => drawings.at(-1)?.setText(text)),
    confirm: (text: string) => act(() => void drawings.at(-1)?.clearSent(text)),
  };
}

test("a typed text waits for its writer, in its place, until it was sent", () => {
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

test("a text that is being changed may be emptied", () => {
  openField("one", "comment/1", "예뻐요").type("");
  expect(openField("one", "comment/1", "예뻐요").text()).toBe("");
});
