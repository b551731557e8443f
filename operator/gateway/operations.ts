import { buyingOperations } from "./buying";
import { chattingOperations } from "./chatting";
import type { Operations } from "./context";
import { discoveryOperations } from "./discovery";
import { notificationOperations } from "./notification";
import { salesOperations } from "./sales";
import { sellingOperations } from "./selling";
import { uploaderOperations } from "./uploader";
import { userOperations } from "./user";

/** Everything that the gateway answers. */
export const operations: Operations = {
  ...discoveryOperations,
  ...sellingOperations,
  ...salesOperations,
  ...buyingOperations,
  ...userOperations,
  ...notificationOperations,
  ...chattingOperations,
  ...uploaderOperations,
  gatewayGetInstanceTime: () => ({ now: Date.now() }),
};
