/*
 * Serves pictures over HTTP: the id at the end of the path is looked up in the gallery, and its
 * subject is drawn as SVG or, for an upload, sent back as the stored bytes. An upload needs an id
 * that the gallery already holds as `pendingUpload`; reading such an id gives 404. Profile images
 * redirect to the picture's address or fall back to the placeholder.
 */
import type { RouteContext, Routes } from "../http/router";
import { imageAddress, type Subject } from "../world/images";
import { eventPoster } from "./eventPoster";
import { look } from "./look";
import { monogram, wordmark } from "./monogram";
import { photograph } from "./photograph";
import { NO_PORTRAIT, portrait } from "./portrait";
import { poster } from "./poster";
import { symbol } from "./symbol";

/**
 * `picture` deals with the two excluded types before it calls `draw`, so the switch covers what
 * remains and needs no default.
 */
type Drawn = Exclude<Subject, { type: "pendingUpload" | "upload" }>;

function draw(id: string, subject: Drawn): string {
  switch (subject.type) {
    case "piece":
      return photograph(id, subject);
    case "look":
      return look(id, subject);
    case "monogram":
      return monogram(subject.brand);
    case "wordmark":
      return wordmark(subject.brand);
    case "portrait":
      return portrait(id);
    case "poster":
      return poster(subject);
    case "event":
      return eventPoster(subject);
    case "symbol":
      return symbol(subject.symbol);
  }
}

/**
 * Without a slash, `lastIndexOf` gives -1, and the whole path is the id.
 */
const fileName = ({ rest = "" }: RouteContext["params"]) => rest.slice(rest.lastIndexOf("/") + 1);

const CACHED = { "cache-control": "public, max-age=86400" };

/** Answers with a drawing that is 100 wide, cropped to the requested size. */
function drawing(content: string, width = 750, height = width, ratio = 1): Response {
  // `slice` enlarges the drawing until it covers the requested size and crops both sides equally:
  // a poster of 100 by 40 shown at 300 by 300 is scaled by 7.5 and loses 225 at the left and
  // right.
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 0 100 ${100 * ratio}" preserveAspectRatio="xMidYMid slice">${content}</svg>`;
  return new Response(text, { headers: { ...CACHED, "content-type": "image/svg+xml" } });
}

/** Answers like the image resizer. Uploaded pictures keep their size. */
function picture({ params, url, world }: RouteContext): Response {
  const id = fileName(params);
  const subject = world.gallery.subjectOf(id);
  if (!subject || subject.type === "pendingUpload") return new Response(null, { status: 404 });
  if (subject.type === "upload") {
    return new Response(subject.bytes, { headers: { ...CACHED, "content-type": subject.contentType } });
  }
  const ratio = ("height" in subject && subject.height ? subject.height : 100) / 100;
  // A missing, zero or non-numeric `w` becomes 750. Without `h`, a poster of height 40 has the
  // ratio 0.4 and is answered at 750 by 300.
  const width = Number(url.searchParams.get("w")) || 750;
  const height = Number(url.searchParams.get("h")) || Math.round(width * ratio);
  return drawing(draw(id, subject), width, height, ratio);
}

export const pictureRoutes: Routes = {
  "GET /media/*": picture,
  "GET /resize/media/*": picture,
  "GET /favicon.ico": () => drawing(monogram("VESK"), 64),

  /** Users without a profile picture get a default one. */
  "GET /pd/users/:id/profile-image"({ params: { id = "" }, world }) {
    // An unknown user and a user without a picture both end up with the placeholder.
    const image = world.users.get(id)?.profileImage;
    if (!image) return drawing(NO_PORTRAIT, 160);
    return new Response(null, { status: 302, headers: { location: imageAddress(world.origin, image) } });
  },

  /** A signed upload address. It accepts one picture. */
  async "PUT /media/*"({ params, request, world }) {
    const id = fileName(params);
    // An unknown id is refused too, because its type is undefined.
    if (world.gallery.subjectOf(id)?.type !== "pendingUpload") return new Response(null, { status: 403 });
    // Kept with the bytes, since `picture` sends it back as the content type.
    const contentType = request.headers.get("content-type") ?? "image/jpeg";
    const bytes = new Uint8Array(await request.arrayBuffer());
    world.gallery.add("PM/CHAT", id, { type: "upload", contentType, bytes });
    return new Response(null, { status: 200 });
  },
};
