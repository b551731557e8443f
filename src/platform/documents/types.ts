export type DocumentFields = Record<string, unknown>;

export interface Documents {
  /** One reading of "collection/document/collection/document"; undefined when there is no such document. */
  readDocument(path: string): Promise<DocumentFields | undefined>;
}
