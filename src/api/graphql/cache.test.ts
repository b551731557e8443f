import { gql } from "@apollo/client";
import { expect, test } from "vitest";
import { cache } from "./cache";

const item = (fields: object) => ({ userGetItem: { __typename: "ItemEntity", id: "IT1", ...fields } });
const seller = (fields: object) => ({ seller: { __typename: "UserEntity", ...fields } });

test("an item's designers are an empty list when the server sends null", () => {
  const query = gql`{ userGetItem(itemId: "IT1") { id designers { id } } }`;
  cache.writeQuery({ query, data: item({ designers: null }) });
  expect(cache.readQuery({ query })).toEqual(item({ designers: [] }));
});

test("the cache merges the seller's fields from two queries", () => {
  const names = gql`{ userGetItem(itemId: "IT1") { id seller { nickname } } }`;
  const levels = gql`{ userGetItem(itemId: "IT1") { id seller { sellerLevel } } }`;
  cache.writeQuery({ query: names, data: item(seller({ nickname: "서연" })) });
  cache.writeQuery({ query: levels, data: item(seller({ sellerLevel: "POWER" })) });
  expect(cache.readQuery({ query: names })).toEqual(item(seller({ nickname: "서연" })));
});
