/** Browsers bring all that the app needs. */
export {};
