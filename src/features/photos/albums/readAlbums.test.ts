import { expect, test, vi } from "vitest";
import { readAlbums } from "@/features/photos/albums/readAlbums";
import type { PhotoRequest } from "@/platform/photos/types";

vi.mock("@/platform/photos", () => {
  const albums: Record<string, string[]> = { 여행: ["a", "b"], 동영상: [], "최근 항목": ["c", "a", "b"], 가방: ["c"] };
  return {
    // The library's count includes videos.
    listAlbums: async () => Object.keys(albums).map((title) => ({ id: title, title, count: 9 })),
    readPhotos: async ({ album = "최근 항목", first }: PhotoRequest) => ({
      photos: albums[album]?.slice(0, first).map((uri) => ({ uri })),
      totalCount: albums[album]?.length,
    }),
  };
});

test("all photos come first and only once, and albums without photos are omitted", async () => {
  expect(await readAlbums({ allTitle: "최근 항목", coverLimit: 4 })).toEqual([
    { title: "최근 항목", count: 3, image: "c" },
    { id: "여행", title: "여행", count: 2, image: "a" },
    { id: "가방", title: "가방", count: 1, image: "c" },
  ]);
});

test("albums are listed without covers if there are too many", async () => {
  const rows = await readAlbums({ allTitle: "최근 항목", coverLimit: 3 });
  expect(rows.map(({ id, image }) => image ?? id)).toEqual(["여행", "동영상", "최근 항목", "가방"]);
});
