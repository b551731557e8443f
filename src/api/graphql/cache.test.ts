import { gql } from "@apollo/client";
import { expect, test } from "vitest";
import { cache } from "./cache";

const item = (fields: object) => ({ userGetItem: { __typename: "ItemEntity", id: "IT1", ...fields } });
const seller = (fields: object) => ({ seller: { __typename: "UserEntity", ...fields } });

test("an item has a list of brands, even when the server sends none", () => {
  const query = gql`{ userGetItem(itemId: "IT1") { id designers { id } } }`;
  cache.writeQuery({ query, data: item({ designers: null }) });
  expect(cache.readQuery({ query })).toEqual(item({ designers: [] }));
});

test("what two documents read of a seller adds up", () => {
  const names = gql`{ userGetItem(itemId: "IT1") { id seller { nickname } } }`;
  const levels = gql`{ userGetItem(itemId: "IT1") { id seller { sellerLevel } } }`;
  cache.writeQuery({ query: names, data: item(seller({ nickname: "서연" })) });
  cache.writeQuery({ query: levels, data: item(seller({ sellerLevel: "POWER" })) });
  expect(cache.readQuery({ query: names })).toEqual(item(seller({ nickname: "서연" })));
});
