import type { ComponentType, ReactNode } from "react";

export type Attributes = Record<string, unknown>;

/** The request of a recorded resource. Its sender may set `requestStringifyData` for the event mapper. */
export type ObservedRequest = XMLHttpRequest & { requestStringifyData?: string };

export interface ResourceEvent {
  readonly statusCode: number;
  readonly kind: string;
  /** Absent for requests that were not made through XMLHttpRequest. */
  readonly request?: ObservedRequest;
  /** JSON text, when the request carried the headers of `graphqlHeaders`. */
  readonly graphqlVariables?: string;
  /** Sent with the event. */
  context: Attributes;
}

export type ResourceEventMapper = (event: ResourceEvent) => ResourceEvent;

export interface MonitoringConfiguration {
  clientToken: string;
  applicationId: string;
  environment: string;
  site: string;
  serviceName?: string;
  version: string;
  versionSuffix?: string;
  trackInteractions: boolean;
  trackResources: boolean;
  trackErrors: boolean;
  trackBackgroundEvents: boolean;
  nativeCrashReports: boolean;
  longTaskThresholdMs: number;
  /** Per cent. */
  sessionSampleRate: number;
  /** Per cent of the requests to first-party hosts. */
  resourceTracingSampleRate: number;
  firstPartyHosts: string[];
  resourceEventMapper?: ResourceEventMapper;
}

export interface MonitoringProviderProps {
  configuration: MonitoringConfiguration;
  onInitialization?: () => void;
  children?: ReactNode;
}

export type LogLevel = "debug" | "info" | "warn" | "error";
export type ErrorSource = "NETWORK" | "SOURCE" | "CONSOLE" | "WEBVIEW" | "CUSTOM";

export interface ErrorReport {
  message: string;
  source?: ErrorSource;
  stack?: string;
  attributes?: Attributes;
}

export interface GraphqlOperation {
  type: string;
  name?: string;
  variables?: Record<string, unknown>;
}

type NavigationEvent = "state" | "options" | "__unsafe_action__";

/** The part of the navigation container that view tracking uses. */
export interface TrackedNavigation {
  getCurrentRoute(): { key: string; name: string; params?: object } | undefined;
  canGoBack(): boolean;
  addListener(type: NavigationEvent, listener: () => void): () => void;
  removeListener(type: NavigationEvent, listener: () => void): void;
}

export interface Monitoring {
  MonitoringProvider: ComponentType<MonitoringProviderProps>;
  reportError(report: ErrorReport): Promise<void>;
  writeLog(level: LogLevel, message: string, context?: Attributes): Promise<void>;
  addCustomAction(name: string, attributes?: Attributes): Promise<void>;
  setMonitoringUser(user: { id: string; name?: string }): Promise<void>;
  setMonitoringAttributes(attributes: Attributes): Promise<void>;
  startViewTracking(navigation: TrackedNavigation): void;
  /** Headers that describe a request to monitoring. They are removed before the request is sent. */
  graphqlHeaders(operation: GraphqlOperation): Record<string, string>;
}
