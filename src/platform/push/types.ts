export interface PushMessage {
  messageId?: string;
  notification?: { title?: string; body?: string };
  data: Record<string, string>;
}

/** -1 not asked yet, 0 refused, 1 granted, above 1 provisional. */
export type PushPermission = number;

export interface NotificationChannel {
  id: string;
  name: string;
}

/** A notification in the system's tray. */
export interface DeliveredPush {
  id: string;
  /** Android's tag; empty elsewhere. */
  tag: string;
  data: Record<string, string>;
}

type PushHandler = (message: PushMessage) => void;
type Unsubscribe = () => void;

export interface Push {
  getPushToken(): Promise<string>;
  getPushPermission(): Promise<PushPermission>;
  requestPushPermission(): Promise<PushPermission>;
  /** Called when a push arrives while the app is in the foreground. The system does not show it. */
  onForegroundPush(handler: PushHandler): Unsubscribe;
  /** Called when the user taps a notification while the app is in the background. */
  onPushOpened(handler: PushHandler): Unsubscribe;
  /** The push whose tap started the app. Only the first call returns it. */
  getLaunchingPush(): Promise<PushMessage | undefined>;
  setBackgroundPushHandler(handler: (message: PushMessage) => Promise<void>): void;
  setBadge(count: number): Promise<void>;
  /** An empty list if the system has no channels. */
  listNotificationChannels(): Promise<NotificationChannel[]>;
  deleteNotificationChannel(id: string): Promise<void>;
  listDeliveredPushes(): Promise<DeliveredPush[]>;
  removeDeliveredPush(id: string): Promise<void>;
}
