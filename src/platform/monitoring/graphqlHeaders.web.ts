import type { graphqlHeaders as onPhones } from "./graphqlHeaders";

/** Nothing takes headers off a browser's request, and it refuses those that hold Korean text. */
export const graphqlHeaders: typeof onPhones = () => ({});
