export type Outside = Record<string, never>;

export function createOutside(): Outside {
  return {};
}
