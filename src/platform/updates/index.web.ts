import type { Updates } from "./types";

const updates: Updates = {
  // Each load of the page brings the newest script.
  withUpdates: (Root) => Root,
  reloadScripts: async () => location.reload(),
};

export const { withUpdates, reloadScripts } = updates;
