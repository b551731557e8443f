/*
 * Builds single-color logos from filled outlines, each with a weight of 0. Two of them are white,
 * so they need a darker surface behind them to be seen.
 */
import { createIcon } from "@/assets/icons/createIcon";

/** Logos of the sign-in providers. */
export const IconNaver = createIcon({
  solid: "M5.5 5h4.6l4 6.2V5h4.4v14h-4.6l-4-6.2V19H5.5z",
  color: "#fff",
  weight: 0,
});
export const IconKakao = createIcon({
  solid: "M12 4c-5 0-9 3.1-9 7 0 2.5 1.7 4.7 4.2 5.9l-.9 3.5 4-2.6c.6.1 1.1.1 1.7.1 5 0 9-3.1 9-6.9s-4-7-9-7z",
  color: "#191919",
  weight: 0,
});
/**
 * The first subpath is the leaf and the second the fruit; they do not touch, yet share one fill.
 */
export const IconApple = createIcon({
  solid:
    "M15.4 2.5c.1 1.1-.3 2.1-1 2.9-.7.8-1.7 1.4-2.7 1.3-.1-1 .4-2.1 1-2.8.7-.8 1.8-1.4 2.7-1.4zM18.9 17.3c-.5 1.1-.7 1.6-1.4 2.6-.9 1.3-2 2.1-3 2.1s-1.3-.6-2.6-.6-1.7.6-2.7.6c-1.1 0-2.1-1-3-2.3-2.4-3.6-2.7-7.9-1.2-10.1 1.1-1.6 2.7-2.5 4.3-2.5s2.6.8 3.9.8 2-.8 3.9-.8c1.4 0 2.8.7 3.9 2-3.4 1.9-2.9 6.8.9 8.2z",
  color: "#fff",
  weight: 0,
});
