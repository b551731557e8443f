import { useEffect, useState } from "react";

const STEP_MS = 80;
const OPACITIES = [0.5, 0.42, 0.35, 0.42, 0.5, 0.58, 0.65, 0.72, 0.65, 0.58];

/** The changing opacity of a busy button. A constant one would look like a disabled button. */
export function usePulse(isWaiting: boolean): number {
  const [step, setStep] = useState(0);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => setStep((last) => last + 1), STEP_MS);
    return () => {
      clearInterval(timer);
      setStep(0);
    };
  }, [isWaiting]);
  return isWaiting ? (OPACITIES[step % OPACITIES.length] ?? 1) : 1;
}
