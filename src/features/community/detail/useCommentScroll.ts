import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";
import { needToScrollToComment } from "@/state/messages/community";

/** Scrolls to the given comment, or to the start of the comments, when `needToScrollToComment` is true. */
export function useCommentScroll(goToComment: boolean, commentId: string | undefined) {
  const ref = useRef<ScrollView>(null);
  const [sectionY, setSectionY] = useState<number>();
  const [commentYs, setCommentYs] = useState<Partial<Record<string, number>>>({});
  const isScrollRequested = useReactiveVar(needToScrollToComment);
  const isFocused = useIsFocused();
  const needToScrollBottom = useRef(false);

  // Also resets a request that an earlier screen has left open.
  useEffect(() => void needToScrollToComment(goToComment), [goToComment]);

  const offsetInSection = commentId ? commentYs[commentId] : 0;
  useEffect(() => {
    if (!isScrollRequested || !isFocused || sectionY === undefined || offsetInSection === undefined) return;
    ref.current?.scrollTo({ y: sectionY + offsetInSection });
    needToScrollToComment(false);
  }, [isScrollRequested, isFocused, sectionY, offsetInSection]);

  function onContentSizeChange() {
    if (needToScrollBottom.current) ref.current?.scrollToEnd();
    needToScrollBottom.current = false;
  }

  return {
    viewProps: { ref, onContentSizeChange },
    onSectionLayout: ({ nativeEvent }: LayoutChangeEvent) => setSectionY(nativeEvent.layout.y),
    onCommentLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent, id: string) =>
      setCommentYs((previous) => ({ ...previous, [id]: layout.y })),
    /** Scrolls to the end when the new comment has been loaded. */
    scrollToNewComment() {
      needToScrollBottom.current = true;
    },
  };
}
