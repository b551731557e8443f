export const doNothing = () => {};
