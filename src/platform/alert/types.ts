export interface AlertButton {
  text: string;
  isCancel?: boolean;
  onPress?: () => void;
}

/** The system's own dialog, above everything that the app draws. */
export interface SystemAlert {
  /** Without buttons it has one that only closes it. */
  showAlert(title: string, message?: string, buttons?: AlertButton[]): void;
}
