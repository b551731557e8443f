export const WINDOW = { width: 390, height: 844 };
export const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };

/** React's internal record of a component. */
export interface Fiber {
  return: Fiber | null;
  elementType?: unknown;
  memoizedProps: { value?: unknown } | null;
}

/** A native view. A change creates a new object with the same tag. */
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

/** Returns the view and all visible views in it. Only the top screen of a stack and the selected tab are visible. */
export function shownWithin(view: View, shown: View[] = []): View[] {
  if (view.props.display === "none" || view.props.activityState === 0) return shown;
  shown.push(view);
  for (const child of view.name === "RNSScreenStack" ? view.children.slice(-1) : view.children) {
    shownWithin(child, shown);
  }
  return shown;
}
