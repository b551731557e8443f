import { useEffect, useRef, useState } from "react";
import { report } from "../operatorLink";
import { variablesHeader } from "./graphqlVariables";
import { OPERATION_NAME, OPERATION_TYPE, recordResources, VARIABLES } from "./resourceRecorder";
import type { Monitoring, MonitoringConfiguration } from "./types";

let isRecording = false;

const monitoring: Monitoring = {
  MonitoringProvider({ configuration, onInitialization, children }) {
    useState(() => start(configuration));
    const handleInitialization = useRef(onInitialization);
    useEffect(() => {
      handleInitialization.current?.();
    }, []);
    return children;
  },
  reportError: async ({ message, source = "CUSTOM", stack = "", attributes }) =>
    report("monitoring", { error: { message, source, stack }, attributes }),
  writeLog: async (level, message, context) => report("monitoring", { log: { level, message }, context }),
  addCustomAction: async (action, attributes) => report("monitoring", { action, attributes }),
  setMonitoringUser: async (user) => report("monitoring", { user }),
  setMonitoringAttributes: async (globalAttributes) => report("monitoring", { globalAttributes }),
  startViewTracking(navigation) {
    let view: string | undefined;
    const track = () => {
      const route = navigation.getCurrentRoute();
      if (!route || route.key === view) return;
      view = route.key;
      report("monitoring", { view: route.name });
    };
    track();
    navigation.addListener("state", track);
  },
  graphqlHeaders: ({ type, name, variables }) =>
    // Without the recorder, nothing would remove these headers from the request.
    isRecording
      ? { [OPERATION_TYPE]: type, ...(name && { [OPERATION_NAME]: name }), [VARIABLES]: variablesHeader(variables) }
      : {},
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

function start({ trackResources, trackErrors, resourceEventMapper }: MonitoringConfiguration): void {
  if (isRecording) return;
  isRecording = trackResources;
  if (trackResources) {
    recordResources(({ event, ...resource }) => {
      const { context } = resourceEventMapper?.(event) ?? event;
      report("monitoring", { resource, context });
    });
  }
  if (trackErrors) {
    window.addEventListener("error", ({ message, error }) => reportThrown(message, error));
    window.addEventListener("unhandledrejection", ({ reason }) => reportThrown(String(reason), reason));
  }
}

function reportThrown(message: string, error: unknown): void {
  void reportError({ message, source: "SOURCE", stack: error instanceof Error ? error.stack : undefined });
}
