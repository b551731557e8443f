import { Alert } from "react-native";
import type { SystemAlert } from "./types";

const alert: SystemAlert = {
  showAlert(title, message, buttons) {
    Alert.alert(
      title,
      message,
      buttons?.map(({ text, isCancel, onPress }) => ({ text, onPress, style: isCancel ? "cancel" : "default" })),
    );
  },
};

export const { showAlert } = alert;
