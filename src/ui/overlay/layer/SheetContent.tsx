import { NavigationContext } from "@react-navigation/native";
import type { ComponentType, PropsWithChildren } from "react";
import { useLazyValue } from "@/ui/onDemand/useLazyValue";
import { type Content, type Contents, getContents } from "@/ui/overlay/contents";

export interface LoadedContent<Props extends object> {
  Frame: ComponentType<PropsWithChildren<Props>>;
  /** Undefined if the category has no content. */
  Body?: ComponentType<Props>;
}

/** Used instead of a fragment, because a fragment does not accept the props of a frame. */
const NoFrame = ({ children }: PropsWithChildren) => children;

/** Loads the content of a category. */
export function useContent<Props extends object>(
  select: (contents: Contents) => Content<Props> | undefined,
): LoadedContent<Props> | undefined {
  return useLazyValue(async () => {
    const { frame = NoFrame, load } = select(await getContents()) ?? {};
    return { Frame: frame, Body: await load?.() };
  });
}

interface SheetContentProps<Props extends object> {
  content: LoadedContent<Props>;
  /** The props of the content and its panel. */
  contentProps: Props;
}

/**
 * Removes the navigation context, so that the content navigates with the focused navigator, like the screen below it.
 */
export function SheetContent<Props extends object>({ content, contentProps }: SheetContentProps<Props>) {
  const { Frame, Body } = content;
  if (!Body) return null;
  return (
    <NavigationContext value={undefined}>
      <Frame {...contentProps}>
        <Body {...contentProps} />
      </Frame>
    </NavigationContext>
  );
}
