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

/** A notification that still lies in the system's tray. */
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
  /** A push that arrives while the app is in use; the system shows nothing for it. */
  onForegroundPush(handler: PushHandler): Unsubscribe;
  /** The user tapped a notification while the app lay in the background. */
  onPushOpened(handler: PushHandler): Unsubscribe;
  /** The push whose tap started the app; handed out once. */
  getLaunchingPush(): Promise<PushMessage | undefined>;
  setBackgroundPushHandler(handler: (message: PushMessage) => Promise<void>): void;
  setBadge(count: number): Promise<void>;
  /** Empty where the system has no channels. */
  listNotificationChannels(): Promise<NotificationChannel[]>;
  deleteNotificationChannel(id: string): Promise<void>;
  listDeliveredPushes(): Promise<DeliveredPush[]>;
  removeDeliveredPush(id: string): Promise<void>;
}
