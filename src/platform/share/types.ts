export interface SharedText {
  title?: string;
  /** The text with its link. */
  message: string;
}

export interface ShareSheet {
  /** Answers whether the user handed the text on. */
  shareText(text: SharedText): Promise<boolean>;
}
