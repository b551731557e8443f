import { useState } from "react";

/**
 * Keeps the server's error message for an input until the input changes. Call the setter from the render in which the
 * input was sent, because the message belongs to that input.
 */
export function useInputError(input: string) {
  const [refusal, setRefusal] = useState<{ input: string; reason?: string }>();
  const refuse = (reason?: string) => setRefusal({ input, reason });
  return [refusal?.input === input ? refusal.reason : undefined, refuse] as const;
}
