import type { Updates } from "./types";

const updates: Updates = {
  // No-op: each page load fetches the newest script.
  withUpdates: (Root) => Root,
  reloadScripts: async () => location.reload(),
};

export const { withUpdates, reloadScripts } = updates;
