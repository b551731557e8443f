import { Share } from "react-native";
import type { ShareSheet } from "./types";

const sheet: ShareSheet = {
  async shareText({ title, message }) {
    const { action } = await Share.share({ title, message }, { dialogTitle: title, subject: title });
    return action === Share.sharedAction;
  },
};

export const { shareText } = sheet;
