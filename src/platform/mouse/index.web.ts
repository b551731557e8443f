import type { Mouse } from "./types";

const PULL = "mousepull";
/** A shorter movement is still a click. */
const CLICK_TOLERANCE = 8;
/** A longer drag turns a page. */
const PAGE_TURN_DISTANCE = 40;
/** After the release, a list scrolls as far as it would have moved in this time. */
const GLIDE_MS = 250;

const SMOOTH_SCROLL_MS = 600;

/** The scroll distance of the wheel that doubles the size. */
const WHEEL_PER_DOUBLING = 500;

const AXES = {
  x: {
    client: "clientX",
    offset: "scrollLeft",
    size: "clientWidth",
    contentSize: "scrollWidth",
    overflow: "overflowX",
    side: "left",
  },
  y: {
    client: "clientY",
    offset: "scrollTop",
    size: "clientHeight",
    contentSize: "scrollHeight",
    overflow: "overflowY",
    side: "top",
  },
} as const;
type Axis = keyof typeof AXES;

/** Returns the nearest list that scrolls on this axis, or undefined if a nearer element handles the gesture itself. */
function findScroller(target: Element | null, axis: Axis): HTMLElement | undefined {
  if (!target) return undefined;
  const { size, contentSize, overflow } = AXES[axis];
  const style = getComputedStyle(target);
  const scrolls = target instanceof HTMLElement && ["auto", "scroll"].includes(style[overflow]);
  if (scrolls && target[contentSize] > target[size]) return target;
  if (!["auto", "manipulation"].includes(style.touchAction) && !style.touchAction.includes(`pan-${axis}`))
    return undefined;
  // A list too short to scroll can still be pulled.
  return findScroller(target.parentElement, axis) ?? (scrolls && axis === "y" ? target : undefined);
}

let snapTimer: ReturnType<typeof setTimeout> | undefined;
let restoreSnapping = () => {};

function beginDrag(scroller: HTMLElement, axis: Axis, start: MouseEvent) {
  clearTimeout(snapTimer);
  restoreSnapping();
  restoreSnapping = () => scroller.style.removeProperty("scroll-snap-type");

  const { client, offset, size, side } = AXES[axis];
  const { scrollSnapType, transform } = getComputedStyle(scroller);
  const isInverted = axis === "y" && new DOMMatrix(transform).d < 0;
  const from = scroller[offset];
  const dispatchPull = (detail?: number) => scroller.dispatchEvent(new CustomEvent(PULL, { bubbles: true, detail }));
  let last = { moved: 0, time: start.timeStamp, speed: 0 };
  // Otherwise the browser would snap to a page after each step.
  scroller.style.scrollSnapType = "none";

  return {
    move(event: MouseEvent) {
      const moved = (start[client] - event[client]) * (isInverted ? -1 : 1);
      last = { moved, time: event.timeStamp, speed: (moved - last.moved) / Math.max(8, event.timeStamp - last.time) };
      scroller[offset] = from + moved;
      if (axis === "y" && from === 0) dispatchPull(-moved);
    },
    release(event: MouseEvent) {
      const { moved, time, speed } = last;
      // If cards are narrower than the scroller, a page is one card.
      const page = Math.min(scroller.firstElementChild?.firstElementChild?.[size] || scroller[size], scroller[size]);
      const startPage = Math.round(from / page);
      const pagesToTurn = Math.abs(moved) > PAGE_TURN_DISTANCE ? Math.sign(moved) : 0;
      const pageOffset = (startPage + pagesToTurn) * page;

      const wasMoving = event.timeStamp - time < 80;
      const glideOffset = scroller[offset] + (wasMoving ? speed * GLIDE_MS : 0);

      const isPaged = scrollSnapType !== "none";
      const to = isPaged && Math.abs(moved) < scroller[size] ? pageOffset : glideOffset;
      snapTimer = setTimeout(restoreSnapping, SMOOTH_SCROLL_MS);
      // Not `scrollTo`, because react-native-web's scroll view has replaced it.
      scroller.scroll({ [side]: to, behavior: "smooth" });
      dispatchPull(undefined);
    },
  };
}

/** Suppresses the click that a browser sends after a mouse drag. */
function suppressClick() {
  const stopClick = (click: MouseEvent) => click.stopPropagation();
  window.addEventListener("click", stopClick, true);
  setTimeout(() => window.removeEventListener("click", stopClick, true));
}

/** True for fields and copyable texts, in which a sideways drag selects text. */
function isSelectable(target: Element | null): boolean {
  return target !== null && getComputedStyle(target).userSelect === "text";
}

/** Disables iframes until the release, because the app would not receive a release over an iframe. */
function disableFrames(release: AbortSignal) {
  for (const { style } of document.querySelectorAll("iframe")) {
    style.pointerEvents = "none";
    release.addEventListener("abort", () => style.removeProperty("pointer-events"));
  }
}

function watchPress(start: PointerEvent) {
  const target = start.target instanceof Element ? start.target : null;
  if (start.pointerType !== "mouse" || start.button !== 0) return;
  const press = new AbortController();
  const whilePressed = { capture: true, signal: press.signal };
  let hasMoved = false;
  let drag: ReturnType<typeof beginDrag> | undefined;

  function move(event: MouseEvent) {
    // The button was released outside the page.
    if (event.buttons === 0) return release(event);
    const [x, y] = [Math.abs(event.clientX - start.clientX), Math.abs(event.clientY - start.clientY)];
    if (!hasMoved && Math.max(x, y) > CLICK_TOLERANCE) {
      hasMoved = true;
      const axis = x > y ? "x" : "y";
      // Components that handle a drag themselves prevent the default.
      const isHandled = event.defaultPrevented || (axis === "x" && isSelectable(target));
      const scroller = isHandled ? undefined : findScroller(target, axis);
      drag = scroller && beginDrag(scroller, axis, start);
    }
    drag?.move(event);
  }

  function release(event: MouseEvent) {
    press.abort();
    drag?.release(event);
    if (hasMoved) suppressClick();
  }

  disableFrames(press.signal);
  window.addEventListener("pointermove", move, { signal: press.signal });
  window.addEventListener("pointerup", release, whilePressed);
  window.addEventListener("pointercancel", release, whilePressed);
}

const mouse: Mouse = {
  enableMouseDrag: () => window.addEventListener("pointerdown", watchPress, true),
  onMousePull(view, handler) {
    if (!(view instanceof HTMLElement)) return () => {};
    const listener = (event: Event) => event instanceof CustomEvent && handler(event.detail ?? undefined);
    view.addEventListener(PULL, listener);
    return () => view.removeEventListener(PULL, listener);
  },
  onMouseZoom(view, handler) {
    if (!(view instanceof HTMLElement)) return () => {};
    const listener = (wheel: WheelEvent) => {
      wheel.preventDefault();
      handler(2 ** (-wheel.deltaY / WHEEL_PER_DOUBLING));
    };
    view.addEventListener("wheel", listener, { passive: false });
    return () => view.removeEventListener("wheel", listener);
  },
};

export const { enableMouseDrag, onMousePull, onMouseZoom } = mouse;
