import type { Updates } from "./types";

const updates: Updates = {
  // Each load of the page brings the newest script.
  withUpdates: (Root) => Root,
};

export const { withUpdates } = updates;
