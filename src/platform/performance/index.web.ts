/*
 * Sends the browser's own page load measurements to the operator as "performance" reports, with
 * one observer for each entry type. Repeated calls do nothing.
 */
import { report } from "../operatorLink";
import type { PerformanceCollection } from "./types";

const MEASURED = ["navigation", "paint", "largest-contentful-paint"];

let isCollecting = false;

function observe(type: string): void {
  const observer = new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) report("performance", entry.toJSON());
  });
  // `buffered` also delivers entries recorded before this call, which would otherwise be lost.
  observer.observe({ type, buffered: true });
}

const performanceCollection: PerformanceCollection = {
  async enablePerformanceCollection() {
    if (isCollecting) return;
    isCollecting = true;
    for (const type of MEASURED) observe(type);
  },
};

export const { enablePerformanceCollection } = performanceCollection;
