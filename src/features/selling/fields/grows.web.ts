export const grows = { fieldSizing: "content" };
