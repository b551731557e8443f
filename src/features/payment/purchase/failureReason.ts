/** Returns why a payment was refused. An empty reason or "미결제" means that it has not been paid yet. */
export function failureReason({ reason }: { reason?: string | null }): string | undefined {
  return reason && reason !== "미결제" ? reason : undefined;
}
