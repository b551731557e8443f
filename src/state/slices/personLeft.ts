import { createAction } from "@reduxjs/toolkit";

/** The signed-in person has left: whoever uses the phone next must not see what was theirs. */
export const personLeft = createAction("personLeft");
