import { createAction } from "@reduxjs/toolkit";

/** Slices remove the user's data on this action, because the next user must not see it. */
export const userSignedOut = createAction("userSignedOut");
