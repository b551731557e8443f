import type { Page } from "@playwright/test";

/** What can be pressed in the top layer but has no role, no name, or less room than a finger needs. */
export function findPoorTargets(page: Page): Promise<string[]> {
  return page
    .getByRole("dialog")
    .last()
    .evaluate((layer) => {
      /** Small things reach beyond their edges by an invisible child. */
      const heightOf = (target: Element) => {
        const boxes = [target, ...target.children].map((part) => part.getBoundingClientRect());
        return Math.max(...boxes.map(({ bottom }) => bottom)) - Math.min(...boxes.map(({ top }) => top));
      };
      const isPoor = (target: Element) =>
        !target.matches("[role], input, textarea") ||
        !(target.ariaLabel || target.textContent || target.getAttribute("placeholder")) ||
        heightOf(target) < 44;
      return [...layer.querySelectorAll("[tabindex='0'], [role=button], [role=link], input, textarea")]
        .filter(isPoor)
        .map(({ outerHTML }) => outerHTML);
    });
}
