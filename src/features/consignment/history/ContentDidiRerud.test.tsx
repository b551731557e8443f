// @vitest-environment jsdom
import { act, type ReactNode } from "react";
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import graphqlClient from "@/api/graphql/client";
import { GET_DIDIRERUD_LIST } from "@/api/graphql/documents/consignment";
import { startShop } from "@/api/graphql/shop.fixture";
import { ContentDidiRerud } from "@/features/consignment/history/ContentDidiRerud";
import { decisionDeadline, shipByDeadline } from "@/features/consignment/rules/deadlines";
import { loadCarriers } from "@/features/consignment/service/carriers";
import type { RequestedItem } from "@/features/consignment/service/requestedItem";
import { consignmentOptions } from "@/features/consignment/service/requests";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { openAddress } from "@/platform/links";
import { enableNumbePlugin } from "@/ui/format/number";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";
import { SELLER_ID } from "../../../../operator/world/seed/people";

// Records the addresses that would be opened, so the tests can check them without leaving the
// page.
vi.mock("@/platform/links", () => ({ openAddress: vi.fn(async () => undefined) }));

/**
 * Filled once and shared by the tests. Those that need a different request spread it into a new
 * object, so these stay as they were loaded.
 */
const requests: RequestedItem[] = [];

beforeAll(async () => {
  enableNumbePlugin();
  await startShop(SELLER_ID);
  // trackRequest takes the carrier's name from this list. Without it, even a registered parcel
  // would end in the toast about missing delivery information.
  await loadCarriers();
  // Loads page after page, each continuing from the createdAt of the last request so far; the
  // first page has no such value. A missing isLimit counts as true, so an answer without data ends
  // the loop instead of repeating it endlessly.
  for (let isLimit = false; !isLimit; ) {
    const variables = { userGetRequestedItemsInput230228: { lastAt: requests.at(-1)?.createdAt } };
    const { data } = await graphqlClient.query({ query: GET_DIDIRERUD_LIST, variables, ...consignmentOptions });
    requests.push(...(data?.userGetRequestedItems230228.requestedItems ?? []));
    isLimit = data?.userGetRequestedItems230228.isLimit ?? true;
  }
});

// The toast and the calls of the mock outlive a test. Without this reset, the row below that
// expects an empty toast would find the one of the row before it. The real timers come back here
// even if a test fails halfway.
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
  handleCloseToastMessage();
});

/** Returns one of the prepared seller's requests by its number. */
function prepared(number: number): RequestedItem {
  // Skips the two characters before the digits; Number then drops leading zeros, so the digits
  // 0007 match 7.
  const request = requests.find(({ id }) => Number(id.slice(2)) === number);
  if (!request) throw new Error(`The seller has no request ${number}`);
  return request;
}

/**
 * Card reads this variable when it renders, so showCard assigns it before it renders the
 * navigators.
 */
let card: ReactNode;
const Card = () => card;

async function showCard(request: RequestedItem, refresh = () => {}) {
  document.body.replaceChildren();
  card = <ContentDidiRerud requestedItem={request} refresh={refresh} isFirstItem />;
  renderNavigators({ NavigatorStackTabWrapper: Card });
  // Lets promises that are already settled, and the state updates they cause, finish before the
  // buttons are read.
  await act(async () => undefined);
  // Buttons without text are left out, so the result can be compared with the labels in their
  // order on the card.
  return [...document.querySelectorAll<HTMLElement>("[role=button]")].filter(({ textContent }) => textContent);
}

const FAQ = "자주 묻는 질문";
const TRACK = "배송 조회";
const PAGE = "상품 상세페이지";
const BUYOUT = "즉시 판매 후 정산 받기";
const ESTIMATE = ["차등 적용", "반송받기", "판매하기"];

// The patterns run over the text of neighboring elements, which is joined without spaces: "기한
// 마감접수견적판매" is the line about the missed deadline followed by the three steps. The s flag lets a
// dot match the line breaks within the texts.
test.each<[state: string, request: number, text: RegExp, step: string, buttons: string[]]>([
  [
    "awaiting its parcel",
    1,
    /^신청이 완료.*발송 기한 : \d\d월 \d\d일 \d\d:\d\d까지.*1일 0\d시간.* 남음/s,
    "접수",
    ["운송장 등록하기"],
  ],
  ["past its ship-by deadline", 10, /^운송장 등록 기한이 마감.*기한 마감/s, "접수", [FAQ]],
  ["canceled for a missed ship-by deadline", 19, /^운송장 등록 기한이 마감.*기한 마감접수견적판매/s, "접수", [FAQ]],
  ["being shipped", 2, /^운송장이 등록/, "접수", [FAQ, TRACK]],
  ["at the warehouse", 3, /^견적서를 확인 중/, "견적 확인중", []],
  [
    "estimated",
    11,
    /^견적이 확정.*최종 견적[\d,]+00원상품 등급\w+ \S.*0원무료위탁 수수료차등 적용반송/s,
    "견적",
    ESTIMATE,
  ],
  [
    "estimated for consignment and buyout",
    4,
    /^위탁 및 매입 견적.*차등 적용무료.*베스크에서 상품 등록과 판매/s,
    "견적",
    [BUYOUT, ...ESTIMATE],
  ],
  ["estimated for buyout", 12, /^매입 견적이 확정.*빠른정산[\d,]+원/s, "견적", [BUYOUT]],
  ["to be photographed", 13, /^사진 촬영이.*위탁 견적/s, "판매", [PAGE]],
  ["on sale", 5, /^상품이 등록.*판매판매가.*13%판매확정 날짜\d{4}\. \d\d\. \d\d/s, "판매", [PAGE]],
  ["on sale with a buyout offer", 14, /^매입으로 즉시 판매.*13%무료/s, "판매", [BUYOUT, PAGE]],
  ["paid for", 15, /^상품이 판매되었.*판매\n완료/s, "판매", [PAGE]],
  ["sold", 7, /^상품이 판매되었.*판매\n완료/s, "판매", [PAGE]],
  ["bought out", 16, /^매입이 확정.*판매가.*차등 적용무료매입확정 날짜/s, "판매", []],
  ["settled", 8, /^정산이 완료.*위탁을 이용/s, "판매", [PAGE, "추가 판매하기"]],
  ["bought out and settled", 17, /^정산이 완료.*매입을 이용/s, "판매", ["추가 판매하기"]],
  ["failed at the inspection", 9, /^검수 기준을.*사유 : 가죽 손상/s, "종료", [FAQ, TRACK]],
  ["requested to be returned", 18, /^반송 신청이 완료/, "종료", [FAQ, TRACK]],
  ["unsold", 6, /^3개월 이내에.*종료종료판매가.*자동 반송.*\(\d일 /s, "종료", ["상품 반송 받기", "판매 유지하기"]],
  ["on extended sale", 20, /^판매가 계속 유지/, "판매", [PAGE]],
  ["unsold after the extended sale", 21, /^상품이 판매되지 않았.*반송됩니다/s, "종료", [FAQ, TRACK]],
  ["ended", 22, /^위탁 이용이 종료/, "종료", []],
])("the card of a request that is %s", async (_state, number, text, step, buttons) => {
  const shown = await showCard(prepared(number));
  // Cuts off the header up to and including its date, so that ^ in a pattern stands for the start
  // of the description.
  expect(document.body.textContent?.replace(/^.*?\d{4}\.\d\d\.\d\d/, "")).toMatch(text);
  // The names of steps that aren't current are on the card as well, so the current one is read
  // from the label for screen readers.
  expect(document.querySelector("[aria-label^='진행 단계']")?.getAttribute("aria-label")).toBe(`진행 단계: ${step}`);
  expect(shown.map(({ textContent }) => textContent)).toEqual(buttons);
});

test("a request without a brand, in a status without a text, shows only its name and the first step", async () => {
  // A createdAt of 0 shows no date: in the expected text, the first step follows directly after
  // the name.
  await showCard({ ...prepared(5), status: "HALF_REQUEST", designer: null, productName: "클러치", createdAt: 0 });
  expect(document.body.textContent).toBe("기타, 클러치접수견적판매");
});

// Each row takes one value away. The patterns that end in $ also prove that no box or button
// follows the steps.
test.each<[string, number, Partial<RequestedItem>, RegExp]>([
  ["a status", 5, { status: null }, /감사합니다.접수견적판매$/],
  ["offers", 4, { proposalTypes: null }, /가능합니다.접수견적판매$/],
  ["a commission", 14, { commissionPercentage: null }, /위탁 수수료0%무료/],
  ["a brand name", 5, { designer: { name: null, logo: null } }, /기타, /],
])("a card can show a request without %s", async (_lack, number, changes, text) => {
  await showCard({ ...prepared(number), ...changes });
  expect(document.body.textContent).toMatch(text);
});

// The text looked for is that of ConsignmentNote, which goes with a buyout offer, so its absence
// shows that the offer is hidden.
test.each([6, 20])(
  "request %i, after its three months of sale, does not show an unanswered buyout offer",
  async (number) => {
    await showCard({ ...prepared(number), buyoutStatus: "REQUESTED" });
    expect(document.body.textContent).not.toContain("베스크에서 상품 등록과 판매");
  },
);

// Request 18 is canceled and its latest parcel isn't a return, so trackRequest stops at its first
// check. Request 2 has lost its deliveries and finds no carrier. Request 9 passes both checks and
// opens an address that contains the last column.
test.each<[number, Partial<RequestedItem>, string, string, string?]>([
  [18, {}, TRACK, "배송 시작 전입니다."],
  [2, { deliveries: null }, TRACK, "배송 정보가 등록되지 않았습니다."],
  [9, {}, TRACK, "", `query=${encodeURIComponent("CJ대한통운")}+610000000100`],
  [13, {}, PAGE, "상품 업로드 예정입니다"],
])("on request %i (%o), pressing %s shows '%s'", async (number, changes, label, toast, search) => {
  const buttons = await showCard({ ...prepared(number), ...changes });
  act(() => buttons.find(({ textContent }) => textContent === label)?.click());
  expect(toastVar().text).toBe(toast);
  // Comparing the whole list of calls also rules out a second opening, and any opening in the rows
  // that expect a toast.
  expect(vi.mocked(openAddress).mock.calls).toEqual(search ? [[expect.stringContaining(search)]] : []);
});

test("when the time to ship ends, the card no longer offers to register the parcel, before new data has arrived", async () => {
  // Just the clock and the timeouts are faked; whatever else rendering uses keeps running.
  vi.useFakeTimers({ toFake: ["Date", "setTimeout", "clearTimeout"] });
  const request = prepared(1);
  // The card starts 1500 ms before the deadline, so the first advance ends exactly on it and the
  // extra millisecond passes it.
  vi.setSystemTime(shipByDeadline(request) - 1500);
  await showCard(request);
  expect(document.body.textContent).toContain("운송장 등록하기");
  await act(() => vi.advanceTimersByTimeAsync(1500));
  // At the deadline itself, a parcel can still be registered.
  await act(() => vi.advanceTimersByTimeAsync(1));
  // The request still has its old status and this test's refresh does nothing, so the new text can
  // come only from the card drawing itself again.
  expect(document.body.textContent).toMatch(/^.*운송장 등록 기한이 마감.*자주 묻는 질문$/s);
  expect(document.body.textContent).not.toContain("운송장 등록하기");
});

test.each([
  [1, shipByDeadline],
  [6, ({ confirmCostGuideAt }: RequestedItem) => decisionDeadline(confirmCostGuideAt ?? 0)],
])("the countdown of request %i ends while the app is suspended, and refreshes once", async (number, deadlineOf) => {
  vi.useFakeTimers({ toFake: ["Date", "setTimeout", "clearTimeout"] });
  const request = prepared(number);
  const refresh = vi.fn();
  await showCard(request, refresh);
  // Jumps over the deadline without firing any timeout, as when an app is suspended. The 5000 ms
  // after it let the pending timeout run and notice the new time.
  vi.setSystemTime(deadlineOf(request) + 1);
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(document.querySelector("[role=timer]")).toBeNull();

  // Mounts a new card for the same expired request. It must not call refresh again, or every mount
  // would cause another fetch while the request is unchanged.
  await showCard(request, refresh);
  expect(refresh).toHaveBeenCalledOnce();
});
