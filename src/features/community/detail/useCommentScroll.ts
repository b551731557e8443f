import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import type { LayoutChangeEvent, ScrollView } from "react-native";
import { needToScrollToComment } from "@/state/messages/community";

/** Leads to the named comment, or without one to the first, whenever that is asked for. */
export function useCommentScroll(goToComment: boolean, commentId: string | undefined) {
  const ref = useRef<ScrollView>(null);
  const [sectionY, setSectionY] = useState<number>();
  const [commentYs, setCommentYs] = useState<Partial<Record<string, number>>>({});
  const isAsked = useReactiveVar(needToScrollToComment);
  const isFocused = useIsFocused();
  const needToScrollBottom = useRef(false);

  // Also lowers a request that an earlier page left unanswered.
  useEffect(() => void needToScrollToComment(goToComment), [goToComment]);

  const withinSection = commentId ? commentYs[commentId] : 0;
  useEffect(() => {
    if (!isAsked || !isFocused || sectionY === undefined || withinSection === undefined) return;
    ref.current?.scrollTo({ y: sectionY + withinSection });
    needToScrollToComment(false);
  }, [isAsked, isFocused, sectionY, withinSection]);

  function onContentSizeChange() {
    if (needToScrollBottom.current) ref.current?.scrollToEnd();
    needToScrollBottom.current = false;
  }

  return {
    viewProps: { ref, onContentSizeChange },
    onSectionLayout: ({ nativeEvent }: LayoutChangeEvent) => setSectionY(nativeEvent.layout.y),
    onCommentLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent, id: string) =>
      setCommentYs((known) => ({ ...known, [id]: layout.y })),
    /** Scrolls to the end once the page has grown by a new comment. */
    toEnd() {
      needToScrollBottom.current = true;
    },
  };
}
