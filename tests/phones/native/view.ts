export const WINDOW = { width: 390, height: 844 };
export const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };
/** Up to version 14, Android leaves the system's bars out of the window's height. */
export const ANDROID_WINDOW = { ...WINDOW, height: WINDOW.height - INSETS.top - INSETS.bottom };

/** React's own record of a component. */
export interface Fiber {
  return: Fiber | null;
  elementType?: unknown;
  memoizedProps: { value?: unknown } | null;
}

/** A native view, as the renderer describes it. A change gives a new description with the same tag. */
export interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  children: View[];
  handle?: Fiber;
}

export function textOf(view: View): string {
  return view.name === "RCTRawText" ? String(view.props.text) : view.children.map(textOf).join("");
}

/** The view and what is on the glass within it: of a stack the last screen, of tabs the chosen one. */
export function shownWithin(view: View, shown: View[] = []): View[] {
  if (view.props.display === "none" || view.props.activityState === 0) return shown;
  shown.push(view);
  for (const child of view.name === "RNSScreenStack" ? view.children.slice(-1) : view.children) {
    shownWithin(child, shown);
  }
  return shown;
}
