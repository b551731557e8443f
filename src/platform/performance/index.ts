/*
 * Turns on Firebase's performance data collection for the default app, and resolves once the
 * library has been initialized.
 */
import { getApp } from "@react-native-firebase/app";
import { initializePerformance } from "@react-native-firebase/perf";
import type { PerformanceCollection } from "./types";

const performanceCollection: PerformanceCollection = {
  async enablePerformanceCollection() {
    await initializePerformance(getApp(), { dataCollectionEnabled: true });
  },
};

export const { enablePerformanceCollection } = performanceCollection;
