import { askOutside } from "../operatorLink";
import type { Documents } from "./types";

const documents: Documents = {
  async readDocument(path) {
    const response = await askOutside(`documents/${path}`);
    return response.ok ? response.json() : undefined;
  },
};

export const { readDocument } = documents;
