import { useSyncExternalStore } from "react";
import { colors as legacyColors } from "@/tokens/colors";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { fontsStyle } from "@/tokens/fonts";

/** The same keys as `Value`, with any string as a value. */
type Tokens<Value> = Value extends string ? string : { readonly [Name in keyof Value]: Tokens<Value[Name]> };

export interface Theme {
  legacyTypography: typeof fontsStyle;
  legacyColors: Tokens<typeof legacyColors>;
  typography: typeof appFontStyle;
  colors: Tokens<typeof designColors>;
}

const defaultTheme: Theme = {
  legacyTypography: fontsStyle,
  legacyColors,
  typography: appFontStyle,
  colors: designColors,
};

type Overrides = { [Member in keyof Theme]?: Theme[Member] | null };

export function createTheme(overrides?: Overrides): Theme {
  return {
    legacyTypography: overrides?.legacyTypography ?? defaultTheme.legacyTypography,
    legacyColors: overrides?.legacyColors ?? defaultTheme.legacyColors,
    typography: overrides?.typography ?? defaultTheme.typography,
    colors: overrides?.colors ?? defaultTheme.colors,
  };
}

let theme = createTheme();
const listeners = new Set<() => void>();

function replaceTheme(next: Theme) {
  theme = next;
  for (const listener of listeners) {
    listener();
  }
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Call this once at app start, before the first screen renders. */
export function registerStyles(overrides?: Overrides) {
  replaceTheme(createTheme(overrides));
}

/** @notUsedYet */
export function updateStyles(update: (current: Theme) => Theme) {
  replaceTheme(update(theme));
}

/** @notUsedYet */
export function useTheme(): Theme {
  return useSyncExternalStore(
    subscribe,
    () => theme,
    () => theme,
  );
}
