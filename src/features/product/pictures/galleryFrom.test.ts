// @vitest-environment jsdom
import { expect, test } from "vitest";
import { ImageDto } from "@/api/protocol/records/image";
import { galleryFrom } from "./galleryFrom";

const picture = (name: string) => ImageDto.create({ origin: { source: `https://pictures.example/${name}.jpg` } });
const onlySmall = ImageDto.create({ resized: [{ source: "https://pictures.example/small.jpg" }] });

test.each([
  ["all have one", [picture("a"), picture("b"), picture("c")], 2, 3, "c.jpg"],
  ["the first has none", [onlySmall, picture("b"), picture("c")], 2, 2, "c.jpg"],
  ["the tapped one has none", [picture("a"), onlySmall, picture("c")], 1, 2, "c.jpg"],
  ["the last, tapped one has none", [picture("a"), onlySmall], 1, 1, "a.jpg"],
])("the gallery opens on the tapped picture when, of the addresses, %s", (_case, images, tapped, count, opened) => {
  const { uris, initialPage } = galleryFrom(images, tapped);
  expect(uris).toHaveLength(count);
  expect(uris[initialPage]).toContain(opened);
});
