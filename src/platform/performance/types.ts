/**
 * The contract that the native and the browser implementation share.
 */
export interface PerformanceCollection {
  enablePerformanceCollection(): Promise<void>;
}
