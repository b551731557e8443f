import { atom, useSetAtom } from "jotai";
import { useEffect } from "react";
import { Platform } from "react-native";
import { loadUntilDone } from "@/api/recovery";
import { appConfig } from "@/config/appConfig";
import { readDocument } from "@/platform/documents";
import type { DocumentFields } from "@/platform/documents/types";

/** Remote documents that change the app without a release. */
export const EnumFirebaseCollection = {
  AppControllerData: "appControllerData",
  BxEventData: "bxEventData",
  OradelCafeShareData: "oradelCafeShareData",
  HomeBottomSheetPopupData: "homeBottomSheetPopupData",
  ServiceControllerData: "serviceControllerData",
  InstallmentData: "installmentData",
  CardPromotionData: "cardPromotionData",
  SignUpDesignerListData: "signUpDesignerListData",
} as const;
type EnumFirebaseCollection = (typeof EnumFirebaseCollection)[keyof typeof EnumFirebaseCollection];

/** Makes all fields optional at any depth, because the documents are written by hand and may be incomplete. */
export type Incomplete<T> = T extends (infer Entry)[]
  ? Incomplete<Entry>[]
  : T extends object
    ? { [Member in keyof T]?: Incomplete<T[Member]> }
    : T;

/** The key of this platform in a `PerPlatform` value. */
export const switchPlatform = Platform.OS === "android" ? "aos" : "ios";

export interface PerPlatform<T> {
  ios: T;
  aos: T;
}

const environment = appConfig.IS_DEVELOPMENT ? "dev" : "prod";

function getFirestoreData({ collectionName }: { collectionName: EnumFirebaseCollection }) {
  return readDocument(`remote_config/${environment}/${collectionName}/data`);
}

function useGetFirestoreData() {
  return getFirestoreData;
}

/** Removes null at any depth, because code that reads a document expects only missing fields. */
const withoutNulls = (document: DocumentFields): DocumentFields =>
  JSON.parse(JSON.stringify(document, (_name, field) => field ?? undefined));

/** Returns an atom with the document, and one that replaces the whole document without merging the initial value. */
export function remoteDocument<T extends object>(initial: Incomplete<T>) {
  const documentAtom = atom(initial);
  const writeOnlyAtom = atom(null, (_get, set, document: DocumentFields) => {
    set(documentAtom, withoutNulls(document) as Incomplete<T>);
  });
  return [documentAtom, writeOnlyAtom] as const;
}

type WriteOnlyDocument = ReturnType<typeof remoteDocument>[1];

/** Reads a document once. The atom keeps its initial value until this has succeeded. */
export function useLoadDocument(collectionName: EnumFirebaseCollection, writeOnlyAtom: WriteOnlyDocument) {
  const getData = useGetFirestoreData();
  const write = useSetAtom(writeOnlyAtom);
  useEffect(
    () =>
      loadUntilDone(async () => {
        const document = await getData({ collectionName });
        if (document) write(document);
      }),
    [getData, write, collectionName],
  );
}
