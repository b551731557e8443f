export type DocumentFields = Record<string, unknown>;

export interface Documents {
  /** The path is "collection/document/collection/document". Resolves to undefined if there is no such document. */
  readDocument(path: string): Promise<DocumentFields | undefined>;
}
