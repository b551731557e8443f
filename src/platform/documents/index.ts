import { doc, getDoc, getFirestore } from "@react-native-firebase/firestore";
import type { Documents } from "./types";

const documents: Documents = {
  readDocument: async (path) => (await getDoc(doc(getFirestore(), path))).data(),
};

export const { readDocument } = documents;
