import type { DeckBanner } from "../decks";
import type { Gallery } from "../gallery";
import { serialId } from "../ids";
import type { EventPoster, Poster, ShortcutSymbol, StoredImage } from "../images";
import type { Color } from "../items";
import type { Kind } from "../kinds";

type Motif = readonly [kind: Kind, color: Color];

/** Prints the shop's banners and hangs them in the gallery. */
export function createPrinter(gallery: Gallery) {
  let printed = 0;

  function poster(title: string, subtitle: string, [kind, color]: Motif, height: number): StoredImage {
    printed += 1;
    const contents: Poster = { type: "poster", title, subtitle, kind, color, height };
    return gallery.hang("BANNER", serialId("BN", printed), contents);
  }

  return {
    poster,

    attendancePoster(title: string, subtitle: string, [kind, color]: Motif): StoredImage {
      printed += 1;
      const contents: EventPoster = { type: "event", motif: "attendance", title, subtitle, kind, color, height: 118 };
      return gallery.hang("BANNER", serialId("BN", printed), contents);
    },

    banner(deepLink: string, title: string, subtitle: string, motif: Motif, height: number): DeckBanner {
      const image = poster(title, subtitle, motif, height);
      return { id: image.id, image, deepLink, titles: [title], subtitles: [subtitle] };
    },

    /** A picture without words of its own: they stand below it. */
    card(deepLink: string, title: string, subtitle: string, motif: Motif): DeckBanner {
      const image = poster("", "", motif, 110);
      return { id: image.id, image, deepLink, titles: [title], subtitles: [subtitle] };
    },

    shortcut(title: string, symbol: ShortcutSymbol, deepLink: string): DeckBanner {
      const image = gallery.hang("BANNER", `SC${symbol.toUpperCase()}`, { type: "symbol", symbol });
      return { id: image.id, image, deepLink, titles: [title] };
    },
  };
}

/** The banner among the benefits on every product page. */
export function printItemPageBanner(gallery: Gallery): DeckBanner {
  const contents: Poster = { type: "poster", title: "첫 명품백 고르기", kind: "SHOULDER", color: "BLACK", height: 24 };
  const image = gallery.hang("BANNER", "BNITEMPAGE", contents);
  return { id: image.id, image, deepLink: "vesk://decks/DK0000000102", titles: [contents.title] };
}

/** The strip under the points on the person's own page. */
export function printMyPageBanner(gallery: Gallery): DeckBanner {
  const contents: Poster = {
    type: "poster",
    title: "안 쓰는 명품, 맡기세요",
    kind: "SHOULDER",
    color: "BLACK",
    height: 20,
  };
  const image = gallery.hang("BANNER", "BNMYPAGE", contents);
  return { id: image.id, image, deepLink: "vesk://vesk-consignment", titles: [contents.title] };
}
