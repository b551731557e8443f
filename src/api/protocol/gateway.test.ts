import { expect, it, test } from "vitest";
import { GatewayBatchRequest_Request, GatewayBatchResult } from "./gateway";
import { LineupDto } from "./records/catalogue";
import { SearchItemParams } from "./records/itemSearch";
import { UserGetAttendanceCampaignResult_AttendanceCampaign as AttendanceCampaign } from "./user";

it("adds all missing fields to the records of a search response", () => {
  const item = { id: "1", condition: "V", status: 2, priceAmount: { amount: "1000000" }, publicName: {}, badges: null };
  const { results, errors } = GatewayBatchResult.fromJSON({
    results: [{ discoverySearchItems: { result: { items: [item], itemTotalCount: "25" } }, unheardOf: {} }],
    errors: [{ request: "x" }, { error: { code: "INVALID_ACCESS_TOKEN", messageLines: [1] } }],
  });

  expect(results[0]?.discoverySearchItems?.result).toMatchObject({
    items: [
      {
        condition: 4,
        status: 2,
        name: "",
        viewCount: 0,
        priceAmount: { currency: 0, amount: 1_000_000 },
        publicName: { value: "" },
        badges: [],
        designer: undefined,
      },
    ],
    itemTotalCount: 25,
    nextToken: undefined,
  });
  expect(errors).toMatchObject([{ request: "x", error: undefined }, { error: { code: 3001, messageLines: ["1"] } }]);
});

test.each([
  ["a query's three empty lists of numbers", SearchItemParams.encode(SearchItemParams.create()), "12002a003200"],
  [
    "a campaign's name before its reward",
    AttendanceCampaign.encode(AttendanceCampaign.create({ nameTag: "t", name: "a", veskPointKrwAmount: 1 })),
    "1201744a01611801",
  ],
  [
    "a lineup's products before its thumbnail",
    LineupDto.encode(LineupDto.create({ productIds: ["a"], thumbnail: {} })),
    "2a01612200",
  ],
  [
    "a batch entry's operations in the order of the table",
    GatewayBatchRequest_Request.encode({
      sellingSearchSellingItems: { purchaseStatuses: [], itemStatuses: [], query: "", orderType: 0 },
      discoveryListSortFilter: { displayType: 0 },
    }),
    "d20100320412001a00",
  ],
])("writes %s", (_, writer, expected) => {
  expect(Buffer.from(writer.finish()).toString("hex")).toBe(expected);
});
