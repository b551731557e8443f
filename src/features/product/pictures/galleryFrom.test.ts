// @vitest-environment jsdom
import { expect, test } from "vitest";
import { ImageDto } from "@/api/protocol/records/image";
import { galleryFrom } from "./galleryFrom";

const picture = (name: string) => ImageDto.create({ origin: { source: `https://pictures.example/${name}.jpg` } });
const onlySmall = ImageDto.create({ resized: [{ source: "https://pictures.example/small.jpg" }] });

test.each([
  ["all have a URL", [picture("a"), picture("b"), picture("c")], 2, 3, "c.jpg"],
  ["the first has no URL", [onlySmall, picture("b"), picture("c")], 2, 2, "c.jpg"],
  ["the tapped one has no URL", [picture("a"), onlySmall, picture("c")], 1, 2, "c.jpg"],
  ["the last one is tapped and has no URL", [picture("a"), onlySmall], 1, 1, "a.jpg"],
])("the initial page of the gallery when, of the pictures, %s", (_case, images, tapped, count, opened) => {
  const { uris, initialPage } = galleryFrom(images, tapped);
  expect(uris).toHaveLength(count);
  expect(uris[initialPage]).toContain(opened);
});
