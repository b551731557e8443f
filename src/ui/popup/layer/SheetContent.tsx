import { NavigationContext } from "@react-navigation/native";
import type { ComponentType, PropsWithChildren } from "react";
import { useLoaded } from "@/ui/onDemand/useLoaded";
import { type Content, type Contents, getContents } from "@/ui/popup/contents";

export interface LoadedContent<Props extends object> {
  Frame: ComponentType<PropsWithChildren<Props>>;
  /** Absent where the category has no content. */
  Body?: ComponentType<Props>;
}

/** Unlike a fragment, it may be handed what a frame is handed. */
const NoFrame = ({ children }: PropsWithChildren) => children;

/** Finds and loads what a category shows. */
export function useContent<Props extends object>(
  choose: (contents: Contents) => Content<Props> | undefined,
): LoadedContent<Props> | undefined {
  return useLoaded(async () => {
    const { frame = NoFrame, load } = choose(await getContents()) ?? {};
    return { Frame: frame, Body: await load?.() };
  });
}

interface SheetContentProps<Props extends object> {
  content: LoadedContent<Props>;
  /** What the content and its panel are handed. */
  given: Props;
}

/**
 * The content navigates as the screen below would: without a navigator of its own around it, it reaches the one that
 * has the focus.
 */
export function SheetContent<Props extends object>({ content, given }: SheetContentProps<Props>) {
  const { Frame, Body } = content;
  if (!Body) return null;
  return (
    <NavigationContext value={undefined}>
      <Frame {...given}>
        <Body {...given} />
      </Frame>
    </NavigationContext>
  );
}
