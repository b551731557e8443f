// @vitest-environment jsdom
import { act } from "react";
import { beforeEach, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { isComplete, valuesOf } from "@/features/addresses/form/addressValues";
import { useAddressForm } from "@/features/addresses/form/useAddressForm";
import type { PostcodeSelection } from "@/platform/postcode/types";
import { showHook } from "@/platform/showHook.fixture";

const place = (town: string, userSelectedType: "R" | "J" = "R"): PostcodeSelection => ({
  zonecode: `code of ${town}`,
  roadAddress: `road in ${town}`,
  jibunAddress: `lot in ${town}`,
  roadAddressEnglish: town,
  addressEnglish: town,
  userSelectedType,
});

/** The searches that are under way, by their text. */
const searches = new Map<string, (found: object[]) => void>();

vi.stubGlobal("fetch", (_address: string, init: RequestInit) => {
  const { query } = JSON.parse(String(init.body)).variables;
  return new Promise((resolve) => {
    searches.set(query, (userSearchAddress) => resolve(Response.json({ data: { userSearchAddress } })));
  });
});

const foundAt = (coordinate: object | null) => [
  { coordinate, postalCode: "", roadAddress: "", jibunAddress: "", englishAddress: "" },
];

function showForm() {
  const shown = showHook(() => useAddressForm());
  return {
    form: () => shown.at(-1),
    /** Gives what answers the search that the pick has started. */
    async pick(selection: PostcodeSelection, searchedText = selection.roadAddress) {
      let picked: Promise<void> | undefined;
      act(() => {
        picked = shown.at(-1)?.pick(selection);
      });
      await vi.waitUntil(() => searches.has(searchedText), 10_000);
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
  await graphqlClient.clearStore();
});

test.each([
  ["on the map", foundAt({ lat: 37.5, lng: 127 }), { lat: 37.5, lng: 127 }],
  ["without coordinates", foundAt(null), { lat: -1, lng: -1 }],
  ["at zero", foundAt({ lat: 0, lng: 127 }), { lat: -1, lng: 127 }],
  ["nowhere", [], { lat: 0, lng: 0 }],
])("a second pick that is found %s keeps nothing of the first", async (_where, found, coordinates) => {
  const { form, pick } = showForm();
  await (await pick(place("Busan")))(foundAt({ lat: 35, lng: 129 }));
  await (await pick(place("Seoul")))(found);

  expect(form()?.values).toMatchObject({
    postalCode: "code of Seoul",
    jibunAddress: "lot in Seoul",
    englishAddress: "Seoul",
    ...coordinates,
  });
});

test("a late answer for the former pick is dropped", async () => {
  const { form, pick } = showForm();
  const answerFormer = await pick(place("Busan"));
  await (await pick(place("Seoul")))(foundAt({ lat: 37.5, lng: 127 }));
  await answerFormer(foundAt({ lat: 35, lng: 129 }));

  expect(form()?.values).toMatchObject({ lat: 37.5, lng: 127 });
});

test("an address picked by its lot is shown and searched for so, and keeps its road", async () => {
  const { form, pick } = showForm();
  await (await pick(place("Seoul", "J"), "lot in Seoul"))([]);

  expect(form()).toMatchObject({ shownAddress: "lot in Seoul", values: { roadAddress: "road in Seoul" } });
});

test.each([
  [{}, true],
  [{ name: "" }, false],
  [{ roadAddress: "" }, false],
  [{ phoneNumber: "" }, false],
  [{ phoneNumber: "--" }, false],
])("with %o an address is complete: %s", (fields, expected) => {
  expect(isComplete({ ...valuesOf(), name: "김", phoneNumber: "010", roadAddress: "길", ...fields })).toBe(expected);
});
