import { NavigationContext } from "@react-navigation/native";
import { type ComponentType, Fragment, type PropsWithChildren } from "react";
import { useLoaded } from "@/ui/onDemand/useLoaded";
import { type Content, type Contents, getContents } from "@/ui/popup/contents";
import { SheetNotReady } from "@/ui/popup/layer/SheetNotReady";

export interface LoadedContent<Props extends object> {
  Frame: ComponentType<PropsWithChildren<Props>>;
  /** Absent where the category has no content yet. */
  Body?: ComponentType<Props>;
}

/** Finds and loads what a category shows. */
export function useContent<Props extends object>(
  choose: (contents: Contents) => Content<Props> | undefined,
): LoadedContent<Props> | undefined {
  return useLoaded(async () => {
    const { frame = Fragment, load } = choose(await getContents()) ?? {};
    return { Frame: frame, Body: await load?.() };
  });
}

interface SheetContentProps<Props extends object> {
  content: LoadedContent<Props>;
  /** What the content and its panel are handed. */
  given: Props;
  /** The panel of the line that says that there is no content yet. */
  PlainFrame: ComponentType<PropsWithChildren>;
  onClose: () => void;
}

/**
 * The content navigates as the screen below would: without a navigator of its own around it, it reaches the one that
 * has the focus.
 */
export function SheetContent<Props extends object>(props: SheetContentProps<Props>) {
  const { content, given, PlainFrame, onClose } = props;
  const { Frame, Body } = content;
  if (!Body) {
    return (
      <PlainFrame>
        <SheetNotReady onClose={onClose} />
      </PlainFrame>
    );
  }
  return (
    <NavigationContext value={undefined}>
      <Frame {...given}>
        <Body {...given} />
      </Frame>
    </NavigationContext>
  );
}
