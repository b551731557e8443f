/*
 * Joins the handlers of each area into the one table of gateway operations.
 */
import { accountOperations } from "./account";
import { buyingOperations } from "./buying";
import { chattingOperations } from "./chatting";
import type { Operations } from "./context";
import { discoveryOperations } from "./discovery";
import { notificationOperations } from "./notification";
import { priceOperations } from "./prices";
import { salesOperations } from "./sales";
import { sellingOperations } from "./selling";
import { uploaderOperations } from "./uploader";
import { userOperations } from "./user";

/**
 * Each area may cover a part of Operations, but Required makes the joined table fail type checking
 * if one is absent. With equal names, the later spread would win.
 */
export const operations: Required<Operations> = {
  ...discoveryOperations,
  ...priceOperations,
  ...sellingOperations,
  ...salesOperations,
  ...buyingOperations,
  ...userOperations,
  ...accountOperations,
  ...notificationOperations,
  ...chattingOperations,
  ...uploaderOperations,
  // Answers with the server's clock in milliseconds.
  gatewayGetInstanceTime: () => ({ now: Date.now() }),
};
