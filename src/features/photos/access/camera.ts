import { Platform } from "react-native";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { ALERT_CAMERA_PHRASE, offerSettings } from "@/features/photos/access/offerSettings";
import { getCameraAccess, requestCameraAccess, takePhoto } from "@/platform/photos";
import type { Photo } from "@/platform/photos/types";
import { sendOnce } from "@/ui/timing/sendOnce";

const launchCameraOptions = { quality: 70, keepInLibrary: true };

async function requestCamera(): Promise<boolean> {
  const answer = await requestCameraAccess();
  // Android reports "blocked" only as the result of a request.
  if (answer === "blocked" && Platform.OS === "android") offerSettings(ALERT_CAMERA_PHRASE);
  return answer === "granted";
}

async function checkCameraPermission(): Promise<boolean> {
  const access = await getCameraAccess();
  if (access === "askable") return requestCamera();
  if (access !== "granted") offerSettings(ALERT_CAMERA_PHRASE);
  return access === "granted";
}

/**
 * Requests camera access and takes a photo. Ignores calls while the camera is open. Resolves to undefined if no photo
 * was taken. Failures are reported here.
 */
export const launchCamera = sendOnce(
  async (options: typeof launchCameraOptions = launchCameraOptions): Promise<Photo | undefined> => {
    try {
      return (await checkCameraPermission()) ? await takePhoto(options) : undefined;
    } catch (error) {
      trackErrorBase({ error });
      return undefined;
    }
  },
);
