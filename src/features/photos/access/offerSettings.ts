import { Platform } from "react-native";
import { showAlert } from "@/platform/alert";
import { openAppSettings } from "@/platform/links";

interface PermissionPhrase {
  title: string;
  body: string;
}

const allowInSettings = (name: string) => `아래 [설정하러 가기] 버튼을 눌러 [${name}]에 대한 접근을 허용해주세요.`;

export const ALERT_CAMERA_PHRASE: PermissionPhrase = {
  title: "카메라 사용에 대한 접근 권한이 없습니다.",
  body: allowInSettings("카메라"),
};

export const ALERT_GALLERY_PHRASE: PermissionPhrase = {
  title: "사진 또는 동영상에 대한 접근 권한이 없습니다.",
  body: allowInSettings(Platform.OS === "android" ? "미디어" : "사진"),
};

/** Offers to open the settings, for a permission that the app can no longer request itself. */
export function offerSettings({ title, body }: PermissionPhrase) {
  showAlert(title, body, [
    { text: "취소", isCancel: true },
    { text: "설정하러 가기", onPress: () => openAppSettings().catch(() => undefined) },
  ]);
}
