import { makeVar } from "@apollo/client/cache";
import type { DeviceFacts } from "@/platform/device/types";

/** Information about the phone. Null until it has been read. */
export const deviceInfo = makeVar<{ value: DeviceFacts | null }>({ value: null });
