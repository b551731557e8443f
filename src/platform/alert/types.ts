export interface AlertButton {
  text: string;
  isCancel?: boolean;
  onPress?: () => void;
}

/** The system's own dialog, above everything in the app. */
export interface SystemAlert {
  /** The default is one button that closes the dialog. */
  showAlert(title: string, message?: string, buttons?: AlertButton[]): void;
}
