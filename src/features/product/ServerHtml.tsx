import { type ComponentProps, lazy, Suspense } from "react";

/** On its way while the page asks for its item: the page itself need not wait for the large renderer. */
const renderer = import("@/ui/html/VESKRenderHTML");
const VESKRenderHTML = lazy(async () => ({ default: (await renderer).VESKRenderHTML }));

/** What the server wrote as HTML. */
export function ServerHtml(props: ComponentProps<typeof VESKRenderHTML>) {
  return (
    <Suspense>
      <VESKRenderHTML {...props} />
    </Suspense>
  );
}
