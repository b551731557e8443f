/*
 * Simulates an address search. Both forms are sent as GET, so the query and the pick live in the
 * page's address and one route handles searching, listing and picking. A pick renders the same
 * list again, with a script at its end that sends the chosen record to the app.
 */
import type { Routes } from "../../http/router";
import { type Place, places } from "../../world/places";
import { markup } from "./markup";
import { page, sendResultScript } from "./page";

/** The address record that the search service sends to the app. */
function selection({ zonecode, sido, road, lot, building, english }: Place, userSelectedType: "R" | "J") {
  return {
    zonecode,
    address: userSelectedType === "R" ? road : lot,
    addressEnglish: english,
    addressType: userSelectedType,
    userSelectedType,
    userLanguageType: "K",
    roadAddress: road,
    roadAddressEnglish: english,
    jibunAddress: lot,
    jibunAddressEnglish: english,
    buildingName: building,
    apartment: "N",
    sido,
  };
}

const kinds = { R: "도로명", J: "지번" } as const;

/** Each address can be picked as a road or as a lot address. The page stays open afterwards. */
function addressChoices(place: Place) {
  // The button's value is the type letter followed by the postcode, such as R06035, which the
  // route takes apart again.
  const choice = (type: "R" | "J", address: string) =>
    markup`<button class="choice" name="pick" value="${type}${place.zonecode}"><span class="hint">${kinds[type]}</span> ${address}</button>`;
  return markup`<section><strong class="zone">${place.zonecode}</strong> ${place.building}
${choice("R", place.road)}${choice("J", place.lot)}</section>`;
}

export const postcodeRoutes: Routes = {
  "GET /outside/postcode"({ url }) {
    const query = (url.searchParams.get("query") ?? "").trim();
    const pick = url.searchParams.get("pick") ?? "";
    // An empty query has to be handled apart, since each text includes the empty string and the
    // whole list would be shown. Otherwise a match in any field of a place is enough; upper and
    // lower case differ.
    const found = query ? places.filter((place) => Object.values(place).some((text) => text.includes(query))) : [];
    // Drops the type letter: "R06035" looks for "06035". The first place with that postcode is
    // taken, so postcodes have to be unique among `places`.
    const picked = places.find(({ zonecode }) => zonecode === pick.slice(1));

    return page({
      title: "주소 검색",
      content: markup`
<main>
<form>
<label>도로명, 지번, 건물명, 우편번호<input name="query" type="search" value="${query}" placeholder="예) 가로수길 43"></label>
<button class="main">검색</button>
</form>
${!query && markup`<p class="hint">가로수길, 성수동, 부산, 06035처럼 검색해 보세요.</p>`}
${query && found.length === 0 && markup`<p class="hint">검색 결과가 없습니다.</p>`}
<form><input type="hidden" name="query" value="${query}">${found.map(addressChoices)}</form>
</main>
${!query && markup`<script>document.querySelector("input").focus({ preventScroll: true })</script>`}
${picked && sendResultScript(selection(picked, pick.startsWith("R") ? "R" : "J"))}`,
    });
  },
};
