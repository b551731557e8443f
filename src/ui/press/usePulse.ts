import { useEffect, useState } from "react";
import { isQuestionOpen } from "@/ui/overlay/popup/ask";

const STEP_MS = 80;
const OPACITIES = [0.5, 0.42, 0.35, 0.42, 0.5, 0.58, 0.65, 0.72, 0.65, 0.58];

/**
 * Returns the changing opacity of a busy button. A constant one would look like a disabled button. The button does not
 * pulse while a question is open, because its handler then waits for the user.
 */
export function usePulse(isWaiting: boolean): number {
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (!isWaiting) return;
    const pulse = () => setStep(isQuestionOpen() ? 0 : (last) => last + 1);
    pulse();
    const timer = setInterval(pulse, STEP_MS);
    return () => {
      clearInterval(timer);
      setStep(0);
    };
  }, [isWaiting]);
  return isWaiting && step > 0 ? (OPACITIES[(step - 1) % OPACITIES.length] ?? 1) : 1;
}
