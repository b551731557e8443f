type Sides = { top: number; right: number; bottom: number; left: number };

const known = new Map<string, Sides>();

function read(text: string): Sides {
  const [top = 0, right = top, bottom = top, left = right] = text
    .split(/\s+/)
    .filter(Boolean)
    .map((side) => Number.parseFloat(side));
  return { top, right, bottom, left };
}

/** The sides that a text such as "10px 4px 32px 4px;" stands for. A list's cards share one text, read once. */
function boxSides(text: string): Sides {
  const sides = known.get(text) ?? read(text);
  known.set(text, sides);
  return sides;
}

export function marginOf(text?: string) {
  if (!text) return undefined;
  const { top, right, bottom, left } = boxSides(text);
  return { marginTop: top, marginRight: right, marginBottom: bottom, marginLeft: left };
}

export function paddingOf(text: string) {
  const { top, right, bottom, left } = boxSides(text);
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}
