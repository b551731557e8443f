import {
  DATADOG_GRAPH_QL_OPERATION_NAME_HEADER,
  DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER,
  DATADOG_GRAPH_QL_VARIABLES_HEADER,
  DatadogProvider,
  DatadogProviderConfiguration,
  DdLogs,
  DdRum,
  DdSdkReactNative,
  ErrorSource,
  PropagatorType,
  RumActionType,
  type RumConfigurationOptions,
  TrackingConsent,
} from "@datadog/mobile-react-native";
import { DdRumReactNavigationTracking } from "@datadog/mobile-react-navigation";
import { useState } from "react";
import { variablesHeader } from "./graphqlVariables";
import type { Monitoring, MonitoringConfiguration, ResourceEventMapper } from "./types";

const monitoring: Monitoring = {
  MonitoringProvider({ configuration, onInitialization, children }) {
    const [settings] = useState(() => sdkSettings(configuration));
    return (
      <DatadogProvider configuration={settings} onInitialization={onInitialization}>
        {children}
      </DatadogProvider>
    );
  },
  reportError: ({ message, source = "CUSTOM", stack = "", attributes }) =>
    DdRum.addError(message, ErrorSource[source], stack, attributes),
  writeLog: (level, message, context) => DdLogs[level](message, context),
  addCustomAction: (name, attributes) => DdRum.addAction(RumActionType.CUSTOM, name, attributes),
  setMonitoringUser: (user) => DdSdkReactNative.setUserInfo(user),
  setMonitoringAttributes: (attributes) => DdSdkReactNative.addAttributes(attributes),
  startViewTracking: (navigation) => DdRumReactNavigationTracking.startTrackingViews(navigation),
  graphqlHeaders: ({ type, name, variables }) => ({
    [DATADOG_GRAPH_QL_OPERATION_TYPE_HEADER]: type,
    ...(name && { [DATADOG_GRAPH_QL_OPERATION_NAME_HEADER]: name }),
    [DATADOG_GRAPH_QL_VARIABLES_HEADER]: variablesHeader(variables),
  }),
};

export const {
  MonitoringProvider,
  reportError,
  writeLog,
  addCustomAction,
  setMonitoringUser,
  setMonitoringAttributes,
  startViewTracking,
  graphqlHeaders,
} = monitoring;

function sdkSettings(configuration: MonitoringConfiguration): DatadogProviderConfiguration {
  const { clientToken, environment, resourceEventMapper } = configuration;
  return new DatadogProviderConfiguration(clientToken, environment, TrackingConsent.GRANTED, {
    site: configuration.site,
    service: configuration.serviceName,
    version: configuration.version,
    versionSuffix: configuration.versionSuffix,
    // Replaces the SDK's encoder for lists, which encodes each member a second time: the work would double with each
    // level of nested lists.
    attributeEncoders: [{ check: Array.isArray, encode: (list) => list }],
    logsConfiguration: {},
    traceConfiguration: {},
    rumConfiguration: {
      applicationId: configuration.applicationId,
      trackInteractions: configuration.trackInteractions,
      trackResources: configuration.trackResources,
      // The gateway uses XMLHttpRequest, GraphQL uses the native `fetch`.
      trackFetchResources: configuration.trackResources,
      trackErrors: configuration.trackErrors,
      trackBackgroundEvents: configuration.trackBackgroundEvents,
      nativeCrashReportEnabled: configuration.nativeCrashReports,
      longTaskThresholdMs: configuration.longTaskThresholdMs,
      sessionSampleRate: configuration.sessionSampleRate,
      resourceTraceSampleRate: configuration.resourceTracingSampleRate,
      firstPartyHosts: configuration.firstPartyHosts.map((match) => ({
        match,
        propagatorTypes: [PropagatorType.DATADOG, PropagatorType.TRACECONTEXT],
      })),
      resourceEventMapper: resourceEventMapper && sdkMapper(resourceEventMapper),
    },
  });
}

type SdkMapper = NonNullable<RumConfigurationOptions["resourceEventMapper"]>;

function sdkMapper(map: ResourceEventMapper): SdkMapper {
  return (event) => {
    // Drops uploads, because anyone who reads their signed address could upload there.
    if (Reflect.get(event.resourceContext ?? {}, "_method") === "PUT") return null;
    const context: Record<string, unknown> = { ...event.context };
    const variables = context["_dd.graphql.variables"];
    const mapped = map({
      statusCode: event.statusCode,
      kind: event.kind,
      request: event.resourceContext,
      graphqlVariables: typeof variables === "string" ? variables : undefined,
      context,
    });
    return { ...event, context: mapped.context };
  };
}
