// @vitest-environment jsdom
import { act, useState } from "react";
import type { LayoutChangeEvent, View } from "react-native";
import { expect, test } from "vitest";
import { useHideOverText } from "@/features/faq/useHideOverText";
import { renderHook } from "@/platform/renderHook.fixture";

const PAGE_HEIGHT = 800;
const TEXT = { top: 700, height: 100 };

const layout = { nativeEvent: { layout: { height: PAGE_HEIGHT } } } as LayoutChangeEvent;
const text = {
  measure: (done: (...frame: number[]) => void) => done(0, TEXT.top, 390, TEXT.height),
} as unknown as View;

test("hides the button when it moves over the text without a scroll", () => {
  const results = renderHook(() => {
    const [bottom, setBottom] = useState(120);
    return { setBottom, ...useHideOverText(bottom) };
  });
  const last = () => results.at(-1) ?? expect.unreachable();
  act(() => {
    last().text.ref.current = text;
    last().page.onLayout(layout);
    last().text.onLayout();
  });
  expect(last().isHidden).toBe(false);
  act(() => last().setBottom(16));
  expect(last().isHidden).toBe(true);
  act(() => last().setBottom(120));
  expect(last().isHidden).toBe(false);
});
