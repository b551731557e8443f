import { makeVar } from "@apollo/client/cache";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_COLORS } from "@/api/graphql/documents/color";
import type { FilterColor } from "@/state/search/filterState";
import { chunked } from "@/ui/list/arrays";

export const COLORS_IN_A_ROW = 5;

/** The available colours, in rows. */
export const colorListVar = makeVar<FilterColor[][]>([]);

/** Loads the colours once. After a failure, the next call retries. */
export async function onInitColorList() {
  if (colorListVar().length > 0) return;
  const answer = await graphqlClient.query({ query: USER_LIST_COLORS }).catch(() => undefined);
  const colors = answer?.data?.userListColors ?? [];
  const rows = chunked(colors, COLORS_IN_A_ROW);
  if (rows.length > 0) colorListVar(rows);
}
