import { showAlert } from "../alert";
import { copyText } from "../clipboard";
import type { ShareSheet } from "./types";

const sheet: ShareSheet = {
  async shareText({ title, message }) {
    if (!("share" in navigator)) return copyInstead(message);
    try {
      await navigator.share({ title, text: message });
      return true;
    } catch (error) {
      if (error instanceof DOMException && error.name === "AbortError") return false;
      throw error;
    }
  },
};

async function copyInstead(message: string): Promise<boolean> {
  await copyText(message);
  showAlert("이 브라우저에는 공유 창이 없어 내용을 복사했어요.", message);
  return true;
}

export const { shareText } = sheet;
