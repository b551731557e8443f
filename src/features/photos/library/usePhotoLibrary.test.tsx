// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren } from "react";
import { expect, test, vi } from "vitest";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { eventually } from "@/platform/eventually.fixture";
import { readPhotos } from "@/platform/photos";
import { renderHook } from "@/platform/renderHook.fixture";

vi.mock("@/platform/photos", () => ({ getPhotoAccess: async () => "granted", readPhotos: vi.fn() }));
const reported = vi.hoisted((): unknown[] => []);
vi.mock("@/api/graphql/errorReports", () => ({
  trackErrorBase: ({ error }: { error: unknown }) => reported.push(error),
}));

const client = new QueryClient();
const Providers = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

const page = (uris: string, hasNextPage: boolean) => ({
  photos: [...uris].map((uri) => ({ uri, width: 1, height: 1 })),
  endCursor: uris.at(-1),
  hasNextPage,
  totalCount: 3,
});

/** Waits for the library and the hook's renders until the check passes. */
const until = (check: () => void) =>
  eventually(async () => {
    await act(async () => undefined);
    check();
  });

test("a failed first read is reported and ends the loading state", async () => {
  const failure = new Error("The library is locked");
  vi.mocked(readPhotos).mockRejectedValue(failure);
  const shown = renderHook(usePhotoLibrary, Providers);

  await until(() => expect(reported).toEqual([failure]));
  expect(shown.at(-1)).toMatchObject({ isGranted: true, isLoading: false, photos: [] });
});

test("a photo that two pages contain is listed once", async () => {
  vi.mocked(readPhotos).mockImplementation(async ({ after }) => (after === "b" ? page("bc", false) : page("ab", true)));
  const shown = renderHook(usePhotoLibrary, Providers);
  const listed = () => shown.at(-1)?.photos.map(({ uri }) => uri);

  await until(() => expect(listed()).toEqual(["a", "b"]));
  act(() => shown.at(-1)?.loadMore());
  await until(() => expect(listed()).toEqual(["a", "b", "c"]));
});
