/*
 * Creates deck banners and stores their pictures in the gallery. The factory's methods share one
 * counter for serial picture ids, while shortcuts and the two single banners use fixed ids outside
 * it. Each banner takes over the id of its picture.
 */
import type { DeckBanner } from "../decks";
import type { Gallery } from "../gallery";
import { serialId } from "../ids";
import type { EventPoster, Poster, ShortcutSymbol, StoredImage } from "../images";
import type { Color } from "../items";
import type { Kind } from "../kinds";

/**
 * The piece drawn on a picture, passed as a pair to keep the argument lists short.
 */
type Motif = readonly [kind: Kind, color: Color];

/** Creates banners with serial ids, and adds their pictures to the gallery. */
export function createBannerFactory(gallery: Gallery) {
  // Shared by `poster` and `attendancePoster`, so their ids never collide within one factory. A
  // second factory would start again at BN number 1.
  let bannerCount = 0;

  function poster(title: string, subtitle: string, [kind, color]: Motif, height: number): StoredImage {
    // Raised before use, so the first id has number 1. The ids depend on the order of the calls.
    bannerCount += 1;
    const contents: Poster = { type: "poster", title, subtitle, kind, color, height };
    return gallery.add("BANNER", serialId("BN", bannerCount), contents);
  }

  return {
    poster,

    attendancePoster(title: string, subtitle: string, [kind, color]: Motif): StoredImage {
      bannerCount += 1;
      const contents: EventPoster = { type: "event", motif: "attendance", title, subtitle, kind, color, height: 118 };
      return gallery.add("BANNER", serialId("BN", bannerCount), contents);
    },

    banner(deepLink: string, title: string, subtitle: string, motif: Motif, height: number): DeckBanner {
      const image = poster(title, subtitle, motif, height);
      return { id: image.id, image, deepLink, titles: [title], subtitles: [subtitle] };
    },

    /** The picture has no text, because the app shows the titles below it. */
    card(deepLink: string, title: string, subtitle: string, motif: Motif): DeckBanner {
      // The texts go only into the banner's `titles` and `subtitles`.
      const image = poster("", "", motif, 110);
      return { id: image.id, image, deepLink, titles: [title], subtitles: [subtitle] };
    },

    shortcut(title: string, symbol: ShortcutSymbol, deepLink: string): DeckBanner {
      // The id comes from the symbol, so two shortcuts with the same symbol share an id, and the
      // counter stays untouched.
      const image = gallery.add("BANNER", `SC${symbol.toUpperCase()}`, { type: "symbol", symbol });
      return { id: image.id, image, deepLink, titles: [title] };
    },
  };
}

/** The banner on every product page. */
export function createItemPageBanner(gallery: Gallery): DeckBanner {
  const contents: Poster = { type: "poster", title: "첫 명품백 고르기", kind: "SHOULDER", color: "BLACK", height: 24 };
  const image = gallery.add("BANNER", "BNITEMPAGE", contents);
  return { id: image.id, image, deepLink: "vesk://decks/DK0000000102", titles: [contents.title] };
}

/** The banner below the points on My Page. */
export function createMyPageBanner(gallery: Gallery): DeckBanner {
  const contents: Poster = {
    type: "poster",
    title: "안 쓰는 명품, 맡기세요",
    kind: "SHOULDER",
    color: "BLACK",
    height: 20,
  };
  const image = gallery.add("BANNER", "BNMYPAGE", contents);
  return { id: image.id, image, deepLink: "vesk://vesk-consignment", titles: [contents.title] };
}
