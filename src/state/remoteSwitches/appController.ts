import {
  EnumFirebaseCollection,
  type PerPlatform,
  remoteDocument,
  useLoadDocument,
} from "@/state/remoteSwitches/remoteDocument";

interface Modules {
  visibleKakaoLogin: boolean;
  inAppReview: boolean;
  visibleMomentNoti: boolean;
  visibleChannelIo: boolean;
  dynamicShortcut: boolean;
  visibleMomentNewTag: boolean;
  enableBraze: boolean;
}

interface ServiceErrorNotice {
  visible: boolean;
  title: string;
  description: string;
  spinnerText: string;
}

interface AppController {
  /** Users with an older version must update the app. Ignored unless both platforms have a value. */
  minAppBinaryVersion: PerPlatform<string>;
  moduleController: PerPlatform<Modules>;
  /** Blocks the app for all users except those in `excludedIds`. */
  serviceErrorNotice: PerPlatform<ServiceErrorNotice> & { excludedIds: string[] };
}

const noModules: Modules = {
  visibleKakaoLogin: false,
  inAppReview: false,
  visibleMomentNoti: false,
  visibleChannelIo: false,
  dynamicShortcut: false,
  visibleMomentNewTag: false,
  enableBraze: false,
};
const noNotice = { visible: false, description: "" };

export const [serverlessAppControllerAtom, writeOnlyServerlessAppControllerAtom] = remoteDocument<AppController>({
  minAppBinaryVersion: { ios: "", aos: "" },
  moduleController: { ios: noModules, aos: noModules },
  serviceErrorNotice: { ios: noNotice, aos: noNotice, excludedIds: [] },
});

export function useGetServerlessAppController() {
  useLoadDocument(EnumFirebaseCollection.AppControllerData, writeOnlyServerlessAppControllerAtom);
}
