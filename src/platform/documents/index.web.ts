import { requestOutsideService } from "../operatorLink";
import type { Documents } from "./types";

const documents: Documents = {
  async readDocument(path) {
    const response = await requestOutsideService(`documents/${path}`);
    return response.ok ? response.json() : undefined;
  },
};

export const { readDocument } = documents;
