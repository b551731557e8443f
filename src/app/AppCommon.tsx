import { useChannelIoBoot } from "@/app/startup/useChannelIoBoot";
import { useCheckBinaryVersion } from "@/app/startup/useCheckBinaryVersion";
import { useCountUserSellingItems } from "@/app/startup/useCountUserSellingItems";
import { useDeviceInfo } from "@/app/startup/useDeviceInfo";
import { useFirstLauch } from "@/app/startup/useFirstLauch";
import { useLaunchApp } from "@/app/startup/useLaunchApp";
import { useRestoreUser } from "@/app/startup/useRestoreUser";
import { useSplashScreen } from "@/app/startup/useSplashScreen";
import { useStartSession } from "@/app/startup/useStartSession";
import { useTrackingTransparency } from "@/app/startup/useTrackingTransparency";
import { useUserCertificationStep } from "@/app/startup/useUserCertificationStep";
import { doNothing } from "@/state/doNothing";
import { useGetServerlessAppController } from "@/state/remoteSwitches/appController";
import { useGetServerlessBxEventData } from "@/state/remoteSwitches/eventData";
import { useKeyboardController } from "@/ui/keyboard/useKeyboardController";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";

const loadModalBinaryUpdate = () =>
  import("@/app/startup/ModalBinaryUpdate").then((module) => module.ModalBinaryUpdate);

/** Runs the start-up hooks in this order. Their effects run after those of all screens. */
export function AppCommon() {
  const { binaryUpdate } = useCheckBinaryVersion();
  useGetServerlessAppController();
  useGetServerlessBxEventData();
  useDeviceInfo();
  useTrackingTransparency();
  useKeyboardController();
  useChannelIoBoot();
  useFirstLauch();
  useStartSession();
  useSplashScreen();
  useLaunchApp();
  useCountUserSellingItems();
  useUserCertificationStep();
  useRestoreUser();

  return binaryUpdate.required ? (
    <LayerOnDemand load={loadModalBinaryUpdate} onError={doNothing} contentProps={{}} />
  ) : null;
}
