import type { RouteContext, Routes } from "../http/router";
import type { Subject } from "../world/images";
import { monogram } from "./monogram";
import { photograph } from "./photograph";
import { portrait } from "./portrait";
import { poster } from "./poster";
import { symbol } from "./symbol";

type Drawn = Exclude<Subject, { type: "awaited" | "upload" }>;

function draw(id: string, subject: Drawn): string {
  switch (subject.type) {
    case "piece":
      return photograph(id, subject);
    case "monogram":
      return monogram(subject.house);
    case "portrait":
      return portrait(id);
    case "poster":
      return poster(subject);
    case "symbol":
      return symbol(subject.symbol);
  }
}

const fileName = ({ rest = "" }: RouteContext["params"]) => rest.slice(rest.lastIndexOf("/") + 1);

/** The resizer's answer: a drawing is cut to the wanted size; a picture that was uploaded comes back as it was. */
function picture({ params, url, world }: RouteContext): Response {
  const id = fileName(params);
  const subject = world.gallery.subjectOf(id);
  if (!subject || subject.type === "awaited") return new Response(null, { status: 404 });
  const headers = { "cache-control": "public, max-age=86400" };
  if (subject.type === "upload") {
    return new Response(subject.bytes, { headers: { ...headers, "content-type": subject.contentType } });
  }

  const ratio = (subject.type === "poster" && subject.height ? subject.height : 100) / 100;
  const width = Number(url.searchParams.get("w")) || 750;
  const height = Number(url.searchParams.get("h")) || Math.round(width * ratio);
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 0 100 ${100 * ratio}" preserveAspectRatio="xMidYMid slice">${draw(id, subject)}</svg>`;
  return new Response(drawing, { headers: { ...headers, "content-type": "image/svg+xml" } });
}

export const pictureRoutes: Routes = {
  "GET /media/*": picture,
  "GET /resize/media/*": picture,
  "GET /favicon.ico": () =>
    new Response(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">${monogram("VESK")}</svg>`, {
      headers: { "content-type": "image/svg+xml" },
    }),

  /** A signed address: whoever was given it may put one picture there. */
  async "PUT /media/*"({ params, request, world }) {
    const id = fileName(params);
    if (world.gallery.subjectOf(id)?.type !== "awaited") return new Response(null, { status: 403 });
    const contentType = request.headers.get("content-type") ?? "image/jpeg";
    const bytes = new Uint8Array(await request.arrayBuffer());
    world.gallery.hang("PM/CHAT", id, { type: "upload", contentType, bytes });
    return new Response(null, { status: 200 });
  },

  "GET /pd/users/:id/profile-image"({ params, world }) {
    const image = world.users.get(params.id)?.profileImage;
    return new Response(
      null,
      image ? { status: 302, headers: { location: `/media/USER/images/${image.id}` } } : { status: 404 },
    );
  },
};
