import { useState } from "react";

/**
 * What the server said against an input, as long as the input reads as it did when it was sent. Refuse with the function
 * that was current then: it belongs to that input.
 */
export function useRefusal(input: string) {
  const [refusal, setRefusal] = useState<{ input: string; reason?: string }>();
  const refuse = (reason?: string) => setRefusal({ input, reason });
  return [refusal?.input === input ? refusal.reason : undefined, refuse] as const;
}
