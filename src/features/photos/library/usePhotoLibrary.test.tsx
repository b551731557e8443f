// @vitest-environment jsdom
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, type PropsWithChildren } from "react";
import { expect, test, vi } from "vitest";
import { usePhotoLibrary } from "@/features/photos/library/usePhotoLibrary";
import { eventually } from "@/platform/eventually.fixture";
import { readPhotos } from "@/platform/photos";
import { showHook } from "@/platform/showHook.fixture";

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

/** Lets the library answer and the hook draw, until the check holds. */
const until = (check: () => void) =>
  eventually(async () => {
    await act(async () => undefined);
    check();
  });

test("a first read that fails is reported, and the waiting ends", async () => {
  const failure = new Error("The library is locked");
  vi.mocked(readPhotos).mockRejectedValue(failure);
  const shown = showHook(usePhotoLibrary, Providers);

  await until(() => expect(reported).toEqual([failure]));
  expect(shown.at(-1)).toMatchObject({ isGranted: true, isLoading: false, photos: [] });
});

test("a photo that a later page repeats is listed once", async () => {
  vi.mocked(readPhotos).mockImplementation(async ({ after }) => (after === "b" ? page("bc", false) : page("ab", true)));
  const shown = showHook(usePhotoLibrary, Providers);
  const listed = () => shown.at(-1)?.photos.map(({ uri }) => uri);

  await until(() => expect(listed()).toEqual(["a", "b"]));
  act(() => shown.at(-1)?.loadMore());
  await until(() => expect(listed()).toEqual(["a", "b", "c"]));
});
