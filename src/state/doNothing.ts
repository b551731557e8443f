/** Stands where a handler is not known yet, or none is wanted. */
export const doNothing = () => {};
