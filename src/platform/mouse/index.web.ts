import type { Mouse } from "./types";

const PULL = "mousepull";
/** Less is a click by an unsteady hand. */
const SLACK = 8;
/** This much of a drag turns a page. */
const TURN = 40;
/** A list that is let go glides as far as it would have come in this time. */
const GLIDE_MS = 250;

const SETTLE_MS = 600;

/** The wheel enlarges to twice the size in the way that would scroll this far. */
const WHEEL_TO_DOUBLE = 500;

const AXES = {
  x: {
    client: "clientX",
    offset: "scrollLeft",
    size: "clientWidth",
    whole: "scrollWidth",
    overflow: "overflowX",
    side: "left",
  },
  y: {
    client: "clientY",
    offset: "scrollTop",
    size: "clientHeight",
    whole: "scrollHeight",
    overflow: "overflowY",
    side: "top",
  },
} as const;
type Axis = keyof typeof AXES;

/** The nearest list that scrolls this way, unless something nearer follows the gesture itself. */
function scrollerOf(target: Element | null, axis: Axis): HTMLElement | undefined {
  if (!target) return undefined;
  const { size, whole, overflow } = AXES[axis];
  const style = getComputedStyle(target);
  const scrolls = target instanceof HTMLElement && ["auto", "scroll"].includes(style[overflow]);
  if (scrolls && target[whole] > target[size]) return target;
  if (!["auto", "manipulation"].includes(style.touchAction) && !style.touchAction.includes(`pan-${axis}`))
    return undefined;
  // A list too short to scroll can still be pulled.
  return scrollerOf(target.parentElement, axis) ?? (scrolls && axis === "y" ? target : undefined);
}

let snapping: ReturnType<typeof setTimeout> | undefined;
let snapAgain = () => {};

function beginDrag(scroller: HTMLElement, axis: Axis, start: MouseEvent) {
  clearTimeout(snapping);
  snapAgain();
  snapAgain = () => scroller.style.removeProperty("scroll-snap-type");

  const { client, offset, size, side } = AXES[axis];
  const { scrollSnapType, transform } = getComputedStyle(scroller);
  const isOnItsHead = axis === "y" && new DOMMatrix(transform).d < 0;
  const from = scroller[offset];
  const tell = (detail?: number) => scroller.dispatchEvent(new CustomEvent(PULL, { bubbles: true, detail }));
  let last = { moved: 0, time: start.timeStamp, speed: 0 };
  // Or the browser would put each step back onto a page.
  scroller.style.scrollSnapType = "none";

  return {
    follow(event: MouseEvent) {
      const moved = (start[client] - event[client]) * (isOnItsHead ? -1 : 1);
      last = { moved, time: event.timeStamp, speed: (moved - last.moved) / Math.max(8, event.timeStamp - last.time) };
      scroller[offset] = from + moved;
      if (axis === "y" && from === 0) tell(-moved);
    },
    letGo(event: MouseEvent) {
      const { moved, time, speed } = last;
      // Cards that are narrower than their strip are turned one by one.
      const page = Math.min(scroller.firstElementChild?.firstElementChild?.[size] || scroller[size], scroller[size]);
      const turned = (Math.round(from / page) + (Math.abs(moved) > TURN ? Math.sign(moved) : 0)) * page;
      const glided = scroller[offset] + (event.timeStamp - time < 80 ? speed * GLIDE_MS : 0);
      const isPaged = scrollSnapType !== "none";
      const to = isPaged && Math.abs(moved) < scroller[size] ? turned : glided;
      snapping = setTimeout(snapAgain, SETTLE_MS);
      // The scroll view has replaced the element's own `scrollTo`.
      scroller.scroll({ [side]: to, behavior: "smooth" });
      tell(undefined);
    },
  };
}

/** A finger that has moved presses nothing. A mouse would click on what it has dragged along. */
function swallowClick() {
  const swallow = (click: MouseEvent) => click.stopPropagation();
  window.addEventListener("click", swallow, true);
  setTimeout(() => window.removeEventListener("click", swallow, true));
}

/** In a field, and in the few texts that are meant to be copied, a sideways drag selects. */
function isSelectable(target: Element | null): boolean {
  return target !== null && getComputedStyle(target).userSelect === "text";
}

/** A framed page would take the mouse as it passes over, and the app would never hear that it was let go. */
function passOverFrames(untilLetGo: AbortSignal) {
  for (const { style } of document.querySelectorAll("iframe")) {
    style.pointerEvents = "none";
    untilLetGo.addEventListener("abort", () => style.removeProperty("pointer-events"));
  }
}

function watchPress(start: PointerEvent) {
  const target = start.target instanceof Element ? start.target : null;
  if (start.pointerType !== "mouse" || start.button !== 0) return;
  const press = new AbortController();
  const whilePressed = { capture: true, signal: press.signal };
  let hasMoved = false;
  let drag: ReturnType<typeof beginDrag> | undefined;

  function follow(event: MouseEvent) {
    // It was let go where the page could not see it.
    if (event.buttons === 0) return letGo(event);
    const [x, y] = [Math.abs(event.clientX - start.clientX), Math.abs(event.clientY - start.clientY)];
    if (!hasMoved && Math.max(x, y) > SLACK) {
      hasMoved = true;
      const axis = x > y ? "x" : "y";
      // What has taken the pointer for a drag of its own says so by preventing the default.
      const isTaken = event.defaultPrevented || (axis === "x" && isSelectable(target));
      const scroller = isTaken ? undefined : scrollerOf(target, axis);
      drag = scroller && beginDrag(scroller, axis, start);
    }
    drag?.follow(event);
  }

  function letGo(event: MouseEvent) {
    press.abort();
    drag?.letGo(event);
    if (hasMoved) swallowClick();
  }

  passOverFrames(press.signal);
  window.addEventListener("pointermove", follow, { signal: press.signal });
  window.addEventListener("pointerup", letGo, whilePressed);
  window.addEventListener("pointercancel", letGo, whilePressed);
}

const mouse: Mouse = {
  letMouseDrag: () => window.addEventListener("pointerdown", watchPress, true),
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
      handler(2 ** (-wheel.deltaY / WHEEL_TO_DOUBLE));
    };
    view.addEventListener("wheel", listener, { passive: false });
    return () => view.removeEventListener("wheel", listener);
  },
};

export const { letMouseDrag, onMousePull, onMouseZoom } = mouse;
