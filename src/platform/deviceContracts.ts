import type * as alert from "./alert/index";
import type * as alertWeb from "./alert/index.web";
import type { SystemAlert } from "./alert/types";
import type * as appReview from "./appReview/index";
import type * as appReviewWeb from "./appReview/index.web";
import type { AppReview } from "./appReview/types";
import type * as appState from "./appState/index";
import type * as appStateWeb from "./appState/index.web";
import type { AppStates } from "./appState/types";
import type * as backgroundTask from "./backgroundTask/index";
import type * as backgroundTaskWeb from "./backgroundTask/index.web";
import type { BackgroundTasks } from "./backgroundTask/types";
import type * as backKey from "./backKey/index";
import type * as backKeyWeb from "./backKey/index.web";
import type { BackKey } from "./backKey/types";
import type * as clipboard from "./clipboard/index";
import type * as clipboardWeb from "./clipboard/index.web";
import type { Clipboard } from "./clipboard/types";
import type * as device from "./device/index";
import type * as deviceWeb from "./device/index.web";
import type { Device } from "./device/types";
import type * as haptics from "./haptics/index";
import type * as hapticsWeb from "./haptics/index.web";
import type { Haptics } from "./haptics/types";
import type * as keyboard from "./keyboard/index";
import type * as keyboardWeb from "./keyboard/index.web";
import type { Keyboard } from "./keyboard/types";
import type * as links from "./links/index";
import type * as linksWeb from "./links/index.web";
import type { Links } from "./links/types";
import type * as mouse from "./mouse/index";
import type * as mouseWeb from "./mouse/index.web";
import type { Mouse } from "./mouse/types";
import type * as network from "./network/index";
import type * as networkWeb from "./network/index.web";
import type { Network } from "./network/types";
import type * as photos from "./photos/index";
import type * as photosWeb from "./photos/index.web";
import type { Photos } from "./photos/types";
import type * as screenReader from "./screenReader/index";
import type * as screenReaderWeb from "./screenReader/index.web";
import type { ScreenReader } from "./screenReader/types";
import type * as share from "./share/index";
import type * as shareWeb from "./share/index.web";
import type { ShareSheet } from "./share/types";
import type * as splash from "./splash/index";
import type * as splashWeb from "./splash/index.web";
import type { Splash } from "./splash/types";
import type * as storage from "./storage/index";
import type * as storageWeb from "./storage/index.web";
import type { OpenStore } from "./storage/types";
import type * as tracking from "./tracking/index";
import type * as trackingWeb from "./tracking/index.web";
import type { Tracking } from "./tracking/types";
import type * as webView from "./webView/index";
import type * as webViewWeb from "./webView/index.web";
import type { WebViews } from "./webView/types";

type Implements<Contract, Phone extends Contract, Browser extends Contract> = [Phone, Browser];

/** Checked by the compiler: the phone's and the browser's version of each device feature implement its contract. */
export type DeviceContracts = [
  Implements<SystemAlert, typeof alert, typeof alertWeb>,
  Implements<AppReview, typeof appReview, typeof appReviewWeb>,
  Implements<AppStates, typeof appState, typeof appStateWeb>,
  Implements<BackgroundTasks, typeof backgroundTask, typeof backgroundTaskWeb>,
  Implements<BackKey, typeof backKey, typeof backKeyWeb>,
  Implements<Clipboard, typeof clipboard, typeof clipboardWeb>,
  Implements<Device, typeof device, typeof deviceWeb>,
  Implements<Haptics, typeof haptics, typeof hapticsWeb>,
  Implements<Keyboard, typeof keyboard, typeof keyboardWeb>,
  Implements<Links, typeof links, typeof linksWeb>,
  Implements<Mouse, typeof mouse, typeof mouseWeb>,
  Implements<Network, typeof network, typeof networkWeb>,
  Implements<Photos, typeof photos, typeof photosWeb>,
  Implements<ScreenReader, typeof screenReader, typeof screenReaderWeb>,
  Implements<ShareSheet, typeof share, typeof shareWeb>,
  Implements<Splash, typeof splash, typeof splashWeb>,
  Implements<Tracking, typeof tracking, typeof trackingWeb>,
  Implements<WebViews, typeof webView, typeof webViewWeb>,
  Implements<{ openStore: OpenStore }, typeof storage, typeof storageWeb>,
];
