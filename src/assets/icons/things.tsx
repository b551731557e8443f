/*
 * Builds a general set of icons, nearly all of them from outlines written in place. Round parts
 * are drawn as pairs of half arcs, since path data has no circle command.
 */
import { createIcon } from "@/assets/icons/createIcon";
import { shapes } from "@/assets/icons/shapes";

/** Icons for menus, counters and notices. */
export const IconOrderClipboard = createIcon({ line: "M6 5.5h12V20H6zM9.5 4h5v3h-5zM9 11.5h6M9 15.5h4" });
export const IconShoppingBag = createIcon({ line: "M5 8.5h14l1 11.5H4zM8.8 11V7.2a3.2 3.2 0 0 1 6.4 0V11" });
export const IconPriceTag = createIcon({ line: "M4 4.5h7.5l8.5 8.5-7 7-9-9zM8 8.4v.01" });
/**
 * Each wheel starts at its top point, y 15, and two arcs of radius 2 go down and back, so the
 * center lies at y 17.
 */
export const IconTruck = createIcon({
  line: "M3 6h11v10.5H3zM14 10h4l3 3.2v3.3h-7zM7 15a2 2 0 1 0 0 4 2 2 0 0 0 0-4zM17 15a2 2 0 1 0 0 4 2 2 0 0 0 0-4z",
});
/**
 * The arcs in the side edges have a sweep flag of 0 and therefore bend into the ticket, as
 * notches. With the flag at 1 they would bulge outward. The three dots at x 14.5 form the tear
 * line.
 */
export const IconCoupon = createIcon({
  line: "M3.5 6.5h17v3.7a1.9 1.9 0 0 0 0 3.7v3.6h-17v-3.6a1.9 1.9 0 0 0 0-3.7zM14.5 9.5v.01M14.5 12v.01M14.5 14.5v.01",
});
export const IconHeart = createIcon({ solid: shapes.heart });
export const ItemHeart = createIcon({ line: shapes.heart });
export const ItemChat = createIcon({ line: shapes.bubble });
export const ItemView = createIcon({
  line: "M2.5 12S6 6 12 6s9.5 6 9.5 6-3.5 6-9.5 6-9.5-6-9.5-6zM12 9.3a2.7 2.7 0 1 0 0 5.4 2.7 2.7 0 0 0 0-5.4z",
});
export const IconSettings = createIcon({
  line: "M12 8.8a3.2 3.2 0 1 0 0 6.4 3.2 3.2 0 0 0 0-6.4zM12 3.2l1.5 2.5 2.9-.7 1.1 1.1.9.9-.7 2.9 2.6 1.6v1l-2.6 1.6.7 2.9-2 2-2.9-.7-1.5 2.5h-1l-1.5-2.5-2.9.7-2-2 .7-2.9-2.6-1.6v-1l2.6-1.6-.7-2.9 2-2 2.9.7L11 3.2z",
  weight: 1.3,
});
/**
 * The inner circle starts at 7.5 with radius 2.5, so it shares the center (12, 10) with the round
 * head of the pin.
 */
export const IconLocation = createIcon({
  line: "M12 21s-7-6-7-11a7 7 0 0 1 14 0c0 5-7 11-7 11zM12 7.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5z",
});
export const IconGift = createIcon({
  line: "M4 8.5h16V12H4zM5.5 12v8h13v-8M12 8.5V20M12 8.5S8 8.5 7.5 6C7.2 4.2 9.5 3 12 8.5zM12 8.5s4 0 4.5-2.5c.3-1.8-2-3-4.5 2.5z",
});
export const IconClock = createIcon({ line: `${shapes.circle}M12 7v5.2l3.5 2` });
export const IconTrash = createIcon({
  line: "M4.5 6.5h15M9 6.5V4h6v2.5M6.5 6.5L7.3 20h9.4l.8-13.5M10.3 10.5v5.5M13.7 10.5v5.5",
});
