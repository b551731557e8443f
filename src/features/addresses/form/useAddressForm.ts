import type { ResultOf } from "gql.tada";
import { useRef, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_SEARCH_ADDRESS } from "@/api/graphql/documents/shippingAddress";
import { sendError } from "@/api/graphql/errorReports";
import { type AddressValues, valuesOf } from "@/features/addresses/form/addressValues";
import type { PostcodeSelection } from "@/platform/postcode/types";
import type { ShippingAddress } from "@/state/person/userRecord";

type FoundAddress = ResultOf<typeof USER_SEARCH_ADDRESS>["userSearchAddress"][number];

/** In what the forms differ when an address is picked. */
export interface PickRules {
  /** The text that the field shows, and that the shop is asked to find on the map. */
  textOf: (selection: PostcodeSelection) => string;
  /** What the form holds until the shop has found the place, and for good if it does not. */
  untilFound: (selection: PostcodeSelection) => Partial<AddressValues>;
  onceFound: (found: FoundAddress) => Partial<AddressValues>;
}

const NOT_ON_THE_MAP = -1;

const usualRules: PickRules = {
  textOf: ({ userSelectedType, roadAddress, jibunAddress }) => (userSelectedType === "R" ? roadAddress : jibunAddress),
  untilFound: () => ({ lat: 0, lng: 0 }),
  onceFound: ({ coordinate }) => ({ lat: coordinate?.lat || NOT_ON_THE_MAP, lng: coordinate?.lng || NOT_ON_THE_MAP }),
};

export type AddressForm = ReturnType<typeof useAddressForm>;

/** What a person has entered of an address: of a new one, or of the saved one with which the form begins. */
export function useAddressForm(saved?: ShippingAddress, ownRules?: Partial<PickRules>) {
  const rules = { ...usualRules, ...ownRules };
  const [values, setValues] = useState(() => valuesOf(saved));
  const [shownAddress, setShownAddress] = useState(values.roadAddress);
  const lastPick = useRef<PostcodeSelection>(undefined);

  const change = (fields: Partial<AddressValues>) => setValues((before) => ({ ...before, ...fields }));

  async function pick(selection: PostcodeSelection) {
    const { zonecode: postalCode, roadAddress, jibunAddress, roadAddressEnglish: englishAddress } = selection;
    const text = rules.textOf(selection);
    lastPick.current = selection;
    change({ postalCode, roadAddress, jibunAddress, englishAddress, ...rules.untilFound(selection) });
    setShownAddress(text);

    const found = await findAddress(text);
    if (found && lastPick.current === selection) change(rules.onceFound(found));
  }

  return { values, shownAddress, change, pick };
}

async function findAddress(query: string): Promise<FoundAddress | undefined> {
  try {
    const { data } = await graphqlClient.query({ query: USER_SEARCH_ADDRESS, variables: { query } });
    return data?.userSearchAddress[0];
  } catch (error) {
    sendError("userSearchAddress", error);
    return undefined;
  }
}
