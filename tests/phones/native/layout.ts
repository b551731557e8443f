import Yoga, {
  Align,
  Display,
  Edge,
  Errata,
  FlexDirection,
  Gutter,
  Justify,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from "yoga-layout";
import { textOf, type View, WINDOW } from "./view";

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Length = number | `${number}%`;
type Setter = (node: Node, value: never) => void;

/** Converts a style value to the member of Yoga's enum: "flex-start" is `FlexStart`. */
function member<Choices extends object>(choices: Choices, word: string): Choices[keyof Choices] {
  const name = Object.keys(choices).find((key) => key.toLowerCase() === word.replaceAll("-", ""));
  return choices[name as keyof Choices];
}

const SETTERS: Record<string, Setter> = {
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => node.setMinWidth(value),
  minHeight: (node, value) => node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  aspectRatio: (node, value) => node.setAspectRatio(value),
  gap: (node, value) => node.setGap(Gutter.All, value),
  rowGap: (node, value) => node.setGap(Gutter.Row, value),
  columnGap: (node, value) => node.setGap(Gutter.Column, value),
  flexDirection: (node, word) => node.setFlexDirection(member(FlexDirection, word)),
  flexWrap: (node, word) => node.setFlexWrap(member(Wrap, word)),
  justifyContent: (node, word) => node.setJustifyContent(member(Justify, word)),
  alignItems: (node, word) => node.setAlignItems(member(Align, word)),
  alignSelf: (node, word) => node.setAlignSelf(member(Align, word)),
  alignContent: (node, word) => node.setAlignContent(member(Align, word)),
  position: (node, word) => node.setPositionType(member(PositionType, word)),
  overflow: (node, word) => node.setOverflow(member(Overflow, word)),
  display: (node, word) => node.setDisplay(member(Display, word)),
};
for (const side of ["", "Left", "Top", "Right", "Bottom", "Start", "End", "Horizontal", "Vertical"] as const) {
  const edge = Edge[side || "All"];
  SETTERS[`margin${side}`] = (node, value: Length) => node.setMargin(edge, value);
  SETTERS[`padding${side}`] = (node, value: Length) => node.setPadding(edge, value);
  SETTERS[`border${side}Width`] = (node, value) => node.setBorder(edge, value);
  if (edge < Edge.Horizontal) SETTERS[side.toLowerCase()] = (node, value: Length) => node.setPosition(edge, value);
}
SETTERS.inset = (node, value: Length) => node.setPosition(Edge.All, value);

const config = Yoga.Config.create();
config.setErrata(Errata.All);
config.setPointScaleFactor(3);
const unstyled = Yoga.Node.create(config);

/** The estimated width of a letter relative to the font size, because no font is available. */
const LETTER_WIDTH = 0.7;

const isModal = (view?: View) => view?.name.includes("ModalHostView") ?? false;
const isText = ({ name }: View) => name === "RCTText" || name.includes("TextInput");

function measureText(view: View, availableWidth: number, mode: MeasureMode) {
  const size = Number(view.props.fontSize ?? 14);
  const length = Math.max(textOf(view).length, 1) * size * LETTER_WIDTH;
  const width = mode === MeasureMode.Undefined ? length : Math.min(availableWidth, length);
  const lines = Math.min(Math.ceil(length / Math.max(width, 1)), Number(view.props.numberOfLines) || 99);
  return { width, height: lines * Number(view.props.lineHeight ?? size * 1.2) };
}

interface Box {
  view: View;
  node: Node;
  parent?: Box;
  children: Box[];
  /** Props set by animations, which override those of the view. */
  animated?: object;
}

/** Calculates the layout with the same engine as phones. Only changed parts are calculated again. */
export class Layout {
  readonly #boxes = new Map<number, Box>();
  #root?: Box;
  #isStale = false;

  /** The tags of the views with an `onLayout` handler. */
  readonly layoutListeners = new Set<number>();

  constructor(private readonly onMount: (view: View) => void) {}

  show(root: View) {
    this.#root = this.#update(root);
    this.#isStale = true;
  }

  viewOf(tag: number): View | undefined {
    return this.#boxes.get(tag)?.view;
  }

  parentOf(tag: number): View | undefined {
    return this.#boxes.get(tag)?.parent?.view;
  }

  /** Returns the view's current props, including animated ones. */
  propsOf(tag: number): Record<string, unknown> {
    const box = this.#boxes.get(tag);
    return { ...box?.view.props, ...box?.animated };
  }

  /** Applies animated props. Returns whether they can change the layout. */
  animate(tag: number, props: object): boolean {
    const box = this.#boxes.get(tag);
    if (!box) return false;
    box.animated = { ...box.animated, ...props };
    if (!Object.keys(props).some((name) => name in SETTERS)) return false;
    this.#style(box);
    this.#isStale = true;
    return true;
  }

  /** Returns the position relative to the parent. */
  frameOf(tag: number): Frame {
    if (this.#isStale) this.#root?.node.calculateLayout(WINDOW.width, WINDOW.height);
    this.#isStale = false;
    const { left = 0, top = 0, width = 0, height = 0 } = this.#boxes.get(tag)?.node.getComputedLayout() ?? {};
    return { x: left, y: top, width, height };
  }

  frameInWindow(tag: number): Frame {
    const frame = this.frameOf(tag);
    // A modal is a separate window.
    if (isModal(this.viewOf(tag))) return { ...frame, x: 0, y: 0 };
    const parent = this.parentOf(tag);
    const origin = parent ? this.frameInWindow(parent.tag) : { x: 0, y: 0 };
    return { ...frame, x: origin.x + frame.x, y: origin.y + frame.y };
  }

  free() {
    if (this.#root) this.#remove(this.#root);
    this.#root = undefined;
  }

  #update(view: View, parent?: Box): Box {
    const existing = this.#boxes.get(view.tag);
    if (existing?.view === view) return existing;

    const box = existing ?? this.#add(view, parent);
    const isRestyled = existing?.view.props !== view.props;
    box.view = view;
    if (isRestyled) this.#style(box);
    if (view.props.onLayout) this.layoutListeners.add(view.tag);
    if (isText(view)) box.node.markDirty();
    else this.#updateChildren(box);
    return box;
  }

  #add(view: View, parent?: Box): Box {
    const box: Box = { view, parent, node: Yoga.Node.create(config), children: [] };
    if (isText(view)) box.node.setMeasureFunc((availableWidth, mode) => measureText(box.view, availableWidth, mode));
    this.#boxes.set(view.tag, box);
    this.onMount(view);
    return box;
  }

  #updateChildren(box: Box) {
    const before = box.children;
    box.children = box.view.children.map((child) => this.#update(child, box));
    if (before.length === box.children.length && before.every((child, index) => child === box.children[index])) return;
    for (const child of before) {
      box.node.removeChild(child.node);
      if (!box.children.includes(child)) this.#remove(child);
    }
    for (const [index, child] of box.children.entries()) box.node.insertChild(child.node, index);
  }

  #remove(box: Box) {
    for (const child of box.children) this.#remove(child);
    this.#boxes.delete(box.view.tag);
    this.layoutListeners.delete(box.view.tag);
    box.node.free();
  }

  #style({ view, node, animated }: Box) {
    const fillsWindow = isModal(view) && { position: "absolute", ...WINDOW };
    node.copyStyle(unstyled);
    for (const [name, value] of Object.entries({ ...view.props, ...animated, ...fillsWindow })) {
      if (value !== null && value !== undefined) SETTERS[name]?.(node, value as never);
    }
  }
}
