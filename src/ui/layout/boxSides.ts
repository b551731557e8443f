type Sides = { top: number; right: number; bottom: number; left: number };

const cache = new Map<string, Sides>();

function parseSides(text: string): Sides {
  const [top = 0, right = top, bottom = top, left = right] = text
    .split(/\s+/)
    .filter(Boolean)
    .map((side) => Number.parseFloat(side));
  return { top, right, bottom, left };
}

/**
 * Parses a CSS value such as "10px 4px 32px 4px;". It caches the result, because all cards of a list use the same
 * value.
 */
function getSides(text: string): Sides {
  const sides = cache.get(text) ?? parseSides(text);
  cache.set(text, sides);
  return sides;
}

export function parseMargin(text?: string) {
  if (!text) return undefined;
  const { top, right, bottom, left } = getSides(text);
  return { marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left };
}

export function parsePadding(text: string) {
  const { top, right, bottom, left } = getSides(text);
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}
