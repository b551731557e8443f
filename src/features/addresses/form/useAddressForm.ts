/*
 * Holds the values of an address form and fills in the coordinates of a selected address. `pick`
 * writes the selection into the form at once, then searches the shown text on the server and adds
 * what the rules take from the first result. The rules can be replaced one by one.
 */
import type { ResultOf } from "gql.tada";
import { useRef, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_SEARCH_ADDRESS } from "@/api/graphql/documents/shippingAddress";
import { sendError } from "@/api/graphql/errorReports";
import { type AddressValues, valuesOf } from "@/features/addresses/form/addressValues";
import type { PostcodeSelection } from "@/platform/postcode/types";
import type { ShippingAddress } from "@/state/user/userRecord";

type FoundAddress = ResultOf<typeof USER_SEARCH_ADDRESS>["userSearchAddress"][number];

/** What a form does with a selected address. */
export interface SelectionRules {
  /** The text that the field shows, and for which the server searches the coordinates. */
  searchText: (selection: PostcodeSelection) => string;
  /** The values before the search, which stay if nothing is found. */
  beforeSearch: (selection: PostcodeSelection) => Partial<AddressValues>;
  afterSearch: (found: FoundAddress) => Partial<AddressValues>;
}

/**
 * Marks an address that was found without a usable coordinate, as opposed to the 0 of one that was
 * not found.
 */
const NO_COORDINATE = -1;

const defaultRules: SelectionRules = {
  searchText: ({ userSelectedType, roadAddress, jibunAddress }) =>
    userSelectedType === "R" ? roadAddress : jibunAddress,
  // Removes the coordinates of the previous selection, which would otherwise stay if the search
  // finds nothing.
  beforeSearch: () => ({ lat: 0, lng: 0 }),
  afterSearch: ({ coordinate }) => ({ lat: coordinate?.lat || NO_COORDINATE, lng: coordinate?.lng || NO_COORDINATE }),
};

export type AddressForm = ReturnType<typeof useAddressForm>;

/** The state of an address form. `saved` is the address to edit. */
export function useAddressForm(saved?: ShippingAddress, customRules?: Partial<SelectionRules>) {
  const rules = { ...defaultRules, ...customRules };
  const [values, setValues] = useState(() => valuesOf(saved));
  const [shownAddress, setShownAddress] = useState(values.roadAddress);
  // A ref, because `pick` must see the newest selection after its await, not the one of its own
  // render.
  const lastSelection = useRef<PostcodeSelection>(undefined);

  // Builds on the latest values, so that text typed during a search is not lost when the result
  // arrives.
  const change = (fields: Partial<AddressValues>) => setValues((before) => ({ ...before, ...fields }));

  async function pick(selection: PostcodeSelection) {
    const { zonecode: postalCode, roadAddress, jibunAddress, roadAddressEnglish: englishAddress } = selection;
    const text = rules.searchText(selection);
    lastSelection.current = selection;
    change({ postalCode, roadAddress, jibunAddress, englishAddress, ...rules.beforeSearch(selection) });
    setShownAddress(text);

    const found = await findAddress(text);
    // Compares by identity: a response for an earlier selection is dropped.
    if (found && lastSelection.current === selection) change(rules.afterSearch(found));
  }

  return { values, shownAddress, change, pick };
}

async function findAddress(query: string): Promise<FoundAddress | undefined> {
  try {
    const { data } = await graphqlClient.query({ query: USER_SEARCH_ADDRESS, variables: { query } });
    return data?.userSearchAddress[0];
  } catch (error) {
    // A failed search is reported but counts as nothing found, so the form stays usable.
    sendError("userSearchAddress", error);
    return undefined;
  }
}
