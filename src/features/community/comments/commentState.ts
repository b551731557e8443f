import { makeVar } from "@apollo/client/cache";

/** Set to true to reload the open posts and their comments. */
export const refreshPostAndComments = makeVar(false);
