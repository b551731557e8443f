import { makeVar } from "@apollo/client/cache";
import type { DeviceFacts } from "@/platform/device/types";

/** The facts of the phone, once they have been collected. */
export const deviceInfo = makeVar<{ value: DeviceFacts | null }>({ value: null });
