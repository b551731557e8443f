// @vitest-environment jsdom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { isComplete, valuesOf } from "@/features/addresses/form/addressValues";
import { useAddressForm } from "@/features/addresses/form/useAddressForm";
import type { PostcodeSelection } from "@/platform/postcode/types";
import { renderHook } from "@/platform/renderHook.fixture";

/**
 * Every text contains the town, so a value left over from another selection is noticed. "R"
 * selects the road address, "J" the lot address.
 */
const selectionIn = (town: string, userSelectedType: "R" | "J" = "R"): PostcodeSelection => ({
  zonecode: `code of ${town}`,
  roadAddress: `road in ${town}`,
  jibunAddress: `lot in ${town}`,
  roadAddressEnglish: town,
  addressEnglish: town,
  userSelectedType,
});

/** The running searches, by their text. */
const searches = new Map<string, (found: object[]) => void>();

// Keeps each request open until the test calls the function stored under its search text. The
// tests can therefore respond in any order.
vi.stubGlobal("fetch", (_address: string, init: RequestInit) => {
  const { query } = JSON.parse(String(init.body)).variables;
  return new Promise((resolve) => {
    searches.set(query, (userSearchAddress) => resolve(Response.json({ data: { userSearchAddress } })));
  });
});

/**
 * Only the coordinate matters, since the default rules read nothing else from a found address.
 */
const foundAt = (coordinate: object | null) => [
  { coordinate, postalCode: "", roadAddress: "", jibunAddress: "", englishAddress: "" },
];

function showForm() {
  const shown = renderHook(() => useAddressForm());
  return {
    form: () => shown.at(-1),
    /** Picks an address. Returns a function that responds to the search. */
    async pick(selection: PostcodeSelection, searchedText = selection.roadAddress) {
      let picked: Promise<void> | undefined;
      act(() => {
        picked = shown.at(-1)?.pick(selection);
      });
      // The request starts asynchronously, so the function that responds to it may not be stored
      // yet.
      await vi.waitUntil(() => searches.has(searchedText), 10_000);
      // Returning `picked` makes `act` wait until the form has handled the response.
      return (found: object[]) =>
        act(() => {
          searches.get(searchedText)?.(found);
          return picked;
        });
    },
  };
}

beforeEach(async () => {
  searches.clear();
  // A cached result for the same text would be used without a request, and `pick` would wait for a
  // search that never starts.
  await graphqlClient.clearStore();
});

// A missing or zero coordinate becomes -1, each one separately: lat 0 and lng 127 give -1 and 127.
// If nothing is found, both stay at the 0 set before the search. In no case may the 35 and 129 of
// Busan remain.
test.each([
  ["on the map", foundAt({ lat: 37.5, lng: 127 }), { lat: 37.5, lng: 127 }],
  ["without coordinates", foundAt(null), { lat: -1, lng: -1 }],
  ["at zero", foundAt({ lat: 0, lng: 127 }), { lat: -1, lng: 127 }],
  ["nowhere", [], { lat: 0, lng: 0 }],
])("replaces all values of the first selection if the second is found %s", async (_where, found, coordinates) => {
  const { form, pick } = showForm();
  await (await pick(selectionIn("Busan")))(foundAt({ lat: 35, lng: 129 }));
  await (await pick(selectionIn("Seoul")))(found);

  expect(form()?.values).toMatchObject({
    postalCode: "code of Seoul",
    jibunAddress: "lot in Seoul",
    englishAddress: "Seoul",
    ...coordinates,
  });
});

// Seoul is answered first and Busan afterwards, so the form would end up with Busan's coordinates
// if it took the last response.
test("ignores a late response for the previous selection", async () => {
  const { form, pick } = showForm();
  const respondToFirst = await pick(selectionIn("Busan"));
  await (await pick(selectionIn("Seoul")))(foundAt({ lat: 37.5, lng: 127 }));
  await respondToFirst(foundAt({ lat: 35, lng: 129 }));

  expect(form()?.values).toMatchObject({ lat: 37.5, lng: 127 });
});

test("shows and searches the lot address if the user selects it, and keeps the road address", async () => {
  const { form, pick } = showForm();
  await (await pick(selectionIn("Seoul", "J"), "lot in Seoul"))([]);

  expect(form()).toMatchObject({ shownAddress: "lot in Seoul", values: { roadAddress: "road in Seoul" } });
});

test.each([
  [{}, true],
  [{ name: "" }, false],
  [{ roadAddress: "" }, false],
  [{ phoneNumber: "" }, false],
  [{ phoneNumber: "--" }, false],
])("with %o, isComplete returns %s", (fields, expected) => {
  expect(isComplete({ ...valuesOf(), name: "김", phoneNumber: "010", roadAddress: "길", ...fields })).toBe(expected);
});
