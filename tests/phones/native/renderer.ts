import type { Device } from "./device";
import { Layout } from "./layout";
import { type Fiber, shownWithin, textOf, type View, WINDOW } from "./view";

export const ROOT_TAG = 1;

const DEFAULT_PRIORITY = 0;
const DISCRETE_PRIORITY = 1;

/** Marks native objects, which the worklets library passes without copying. */
const NATIVE_OBJECT = { REANIMATED_MAGIC_KEY: true };

/** Without one of these, Android indents the text of an input. */
const SIDE_PADDINGS = ["padding", "paddingHorizontal", "paddingLeft", "paddingStart"];

type Props = View["props"];

/** Whether the content of a view is hidden from screen readers. */
export const hidesContent = ({ accessibilityElementsHidden, importantForAccessibility }: Props) =>
  Boolean(accessibilityElementsHidden) || importantForAccessibility === "no-hide-descendants";

type MeasureCallback = (...numbers: number[]) => void;

/** The native behaviour of one type of view. */
export interface Behaviour {
  onMount?(view: View): void;
  onChange?(view: View, changed: Props): void;
  onCommand?(view: View, name: string, args: unknown[]): void;
}

/** Simulates the native side of React's renderer: stores the view tree, calculates its layout, and sends events. */
export class Renderer {
  readonly behaviours = new Map<string, Behaviour>();
  readonly layout = new Layout((view) =>
    this.#inNextTick(view, (now) => this.behaviours.get(view.name)?.onMount?.(now)),
  );
  #root: View = { tag: ROOT_TAG, name: "Root", props: WINDOW, children: [] };
  #dispatch?: (handle: Fiber | undefined, type: string, event: object) => void;
  #priority = DEFAULT_PRIORITY;
  readonly #toldFrames = new Map<number, string>();
  #isTellingDue = false;

  constructor(private readonly device: Device) {}

  get shown(): View[] {
    return shownWithin(this.#root);
  }

  emit(view: View, type: string, event: object = {}) {
    this.#dispatch?.(view.handle, type, this.device.copyToApp({ target: view.tag, ...event }));
  }

  /** Emits a touch event, which React handles synchronously. */
  emitDiscrete(view: View, type: string, event: object = {}) {
    this.#priority = DISCRETE_PRIORITY;
    this.emit(view, type, event);
    this.#priority = DEFAULT_PRIORITY;
  }

  animate(tag: number, props: object) {
    if (this.layout.animate(tag, props)) this.#scheduleLayoutEvents();
  }

  /** Runs an action on a view in the next tick, if the view still exists. */
  #inNextTick({ tag, name }: View, action: (view: View) => void) {
    if (!this.behaviours.has(name)) return;
    this.device.clock.setTimer(0, () => {
      const view = this.layout.viewOf(tag);
      if (view) action(view);
    });
  }

  #scheduleLayoutEvents() {
    if (this.#isTellingDue) return;
    this.#isTellingDue = true;
    this.device.clock.setTimer(0, () => {
      this.#isTellingDue = false;
      for (const tag of [...this.layout.layoutListeners]) this.#emitLayoutEvent(tag);
    });
  }

  #emitLayoutEvent(tag: number) {
    const view = this.layout.viewOf(tag);
    const layout = this.layout.frameOf(tag);
    const frame = JSON.stringify(layout);
    if (!view || this.#toldFrames.get(tag) === frame) return;
    this.#toldFrames.set(tag, frame);
    this.emit(view, "topLayout", { layout });
  }

  #checked(name: string, props: Props): Props {
    // Android's views cast their props, and crash if the type is wrong.
    if (this.device.isAndroid && typeof props.decelerationRate === "string") {
      this.device.faults.push(`${name} wants a number as its decelerationRate.`);
    }
    return props;
  }

  #isHidden(view: View | undefined): boolean {
    if (!view) return false;
    return hidesContent(this.layout.viewOf(view.tag)?.props ?? {}) || this.#isHidden(this.layout.parentOf(view.tag));
  }

  #clone(view: View, children: View[], changed?: Props): View {
    if (!changed) return { ...view, children };
    this.#inNextTick(view, (now) => this.behaviours.get(view.name)?.onChange?.(now, changed));
    const props = { ...view.props, ...this.#checked(view.name, changed) };
    // A collapsable view exists only while it is hidden, so its content is removed and added again, and loses the focus.
    if (view.name === "RCTView" && props.collapsable !== false && hidesContent(view.props) !== hidesContent(props)) {
      this.device.faults.push(`A view that can be hidden from screen readers lacks \`collapsable={false}\`.`);
    }
    return { ...view, children, props };
  }

  readonly #measuring = {
    measure: ({ tag }: View, callback: MeasureCallback) => {
      const { x, y, width, height } = this.layout.frameOf(tag);
      const inWindow = this.layout.frameInWindow(tag);
      callback(x, y, width, height, inWindow.x, inWindow.y);
    },
    measureInWindow: (view: View, callback: MeasureCallback) =>
      callback(...this.#measuring.getBoundingClientRect(view)),
    measureLayout: ({ tag }: View, within: View, _fail: unknown, callback: MeasureCallback) => {
      const { x, y, width, height } = this.layout.frameInWindow(tag);
      const origin = this.layout.frameInWindow(within.tag);
      callback(x - origin.x, y - origin.y, width, height);
    },
    getBoundingClientRect: ({ tag }: View): number[] => {
      const { x, y, width, height } = this.layout.frameInWindow(tag);
      return [x, y, width, height];
    },
    setNativeProps: ({ tag }: View, props: Props) => this.animate(tag, props),
  };

  /** The interface that React uses for rendering. */
  readonly manager = {
    ...this.#measuring,
    createNode: (tag: number, name: string, _root: number, initialProps: Props | null, handle: Fiber): View => {
      const props = this.#checked(name, initialProps ?? {});
      if (name === "AndroidTextInput" && !SIDE_PADDINGS.some((side) => side in props)) {
        this.device.faults.push(`Android indents the field "${props.accessibilityLabel ?? props.placeholder}".`);
      }
      return { ...NATIVE_OBJECT, tag, name, props, children: [], handle };
    },
    cloneNode: (view: View) => this.#clone(view, [...view.children]),
    cloneNodeWithNewChildren: (view: View) => this.#clone(view, []),
    cloneNodeWithNewProps: (view: View, props: Props) => this.#clone(view, [...view.children], props),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => this.#clone(view, [], props),
    appendChild: (parent: View, child: View) => {
      if (child.name === "RCTRawText" && !parent.name.includes("Text")) {
        this.device.faults.push(`Text outside a <Text>: ${JSON.stringify(child.props.text)}`);
      }
      parent.children.push(child);
    },
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, children: View[]) => {
      this.#root = { ...this.#root, children };
      this.layout.show(this.#root);
      this.#scheduleLayoutEvents();
    },
    registerEventHandler: (dispatch: (handle: Fiber | undefined, type: string, event: object) => void) => {
      this.#dispatch = dispatch;
    },
    dispatchCommand: (view: View, name: string, args: unknown[]) =>
      this.#inNextTick(view, (now) => this.behaviours.get(view.name)?.onCommand?.(now, name, args)),
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.layout.viewOf(tag),
    sendAccessibilityEvent: (view: View, event: string) => {
      // A screen reader cannot focus a hidden view.
      const isHidden = this.#isHidden(view);
      const args = [textOf(view), isHidden ? `${event} on a hidden view` : event];
      this.device.calls.push({ module: "Renderer", method: "sendAccessibilityEvent", args });
    },
    setIsJSResponder() {},
    configureNextLayoutAnimation() {},
    unstable_DefaultEventPriority: DEFAULT_PRIORITY,
    unstable_DiscreteEventPriority: DISCRETE_PRIORITY,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => this.#priority,
  };

  /** The interface that refs to views use. */
  readonly elements = {
    ...this.#measuring,
    linkRootNode: () => this.#root,
    isConnected: ({ tag }: View) => this.layout.viewOf(tag) !== undefined,
    getParentNode: ({ tag }: View) => this.layout.parentOf(tag)?.handle,
    getChildNodes: ({ children }: View) => children.map(({ handle }) => handle),
    getTagName: ({ name }: View) => `RN:${name}`,
    compareDocumentPosition: () => 0,
    getOffset: ({ tag }: View) => [null, this.layout.frameOf(tag).y, this.layout.frameOf(tag).x],
  };
}
