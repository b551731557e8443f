export interface SharedText {
  title?: string;
  /** Includes the link. */
  message: string;
}

export interface ShareSheet {
  /** Resolves to false if the user cancels. */
  shareText(text: SharedText): Promise<boolean>;
}
