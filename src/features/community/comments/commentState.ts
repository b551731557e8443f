import { makeVar } from "@apollo/client/cache";

/** Asks the open posts to load themselves and their comments anew. */
export const refreshPostAndComments = makeVar(false);
