import { makeVar } from "@apollo/client/cache";

/** The comment being typed. It outlasts its field, and goes when a post's page is left. */
export const momentContentVar = makeVar("");

/** Asks the open posts to load themselves and their comments anew. */
export const refreshPostAndComments = makeVar(false);
