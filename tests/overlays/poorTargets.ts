import type { Page } from "@playwright/test";

/** Returns the buttons and fields in the top dialog that have no role, no accessible name, or a too small touch area. */
export function findPoorTargets(page: Page): Promise<string[]> {
  return page
    .getByRole("dialog")
    .last()
    .evaluate((layer) => {
      /** Includes invisible children that enlarge the touch area of small elements. */
      const heightOf = (target: Element) => {
        const boxes = [target, ...target.children].map((part) => part.getBoundingClientRect());
        return Math.max(...boxes.map(({ bottom }) => bottom)) - Math.min(...boxes.map(({ top }) => top));
      };
      const isPoor = (target: Element) =>
        !target.matches("[role], input, textarea") ||
        !(target.ariaLabel || target.textContent || target.getAttribute("placeholder")) ||
        // While a sheet slides in, the browser sometimes returns 43.99994 for a height of 44.
        Math.round(heightOf(target)) < 44;
      return [...layer.querySelectorAll("[tabindex='0'], [role=button], [role=link], input, textarea")]
        .filter(isPoor)
        .map(({ outerHTML }) => outerHTML);
    });
}
