export function isPromise(result: unknown): result is Promise<unknown> {
  return typeof result === "object" && result !== null && "finally" in result;
}
