/*
 * Maps the paths of the GraphQL services to their handlers. The operations are written in modules
 * by subject, and `createService` turns a set of them into one handler under the service's name.
 * The main service merges many modules, while the others take a single set.
 */
import type { Routes } from "../http/router";
import { accountOperations } from "./account";
import { addressAndPayoutOperations } from "./addressesAndPayouts";
import { brandPayOperations } from "./brandPay";
import { catalogueOperations } from "./catalogue";
import { communityOperations } from "./community";
import { consignmentOperations, logisticsOperations } from "./consignment";
import { eventOperations } from "./events";
import { itemOperations } from "./items";
import { legacyCommunityOperations } from "./legacyCommunity";
import { notificationOperations } from "./notifications";
import { purchaseOperations } from "./purchases";
import { sellerOperations } from "./sellers";
import { sellingOperations } from "./selling";
import { createService } from "./service";
import { signInOperations } from "./signIn";

/**
 * Operation names must be unique within the merged set, because a later spread silently replaces
 * an earlier operation of the same name. The last two services answer nothing but a test string.
 */
export const graphqlRoutes: Routes = {
  "POST /pd/graphql": createService("pd", {
    ...accountOperations,
    ...signInOperations,
    ...addressAndPayoutOperations,
    ...itemOperations,
    ...sellingOperations,
    ...catalogueOperations,
    ...sellerOperations,
    ...purchaseOperations,
    ...brandPayOperations,
    ...notificationOperations,
    ...eventOperations,
    ...legacyCommunityOperations,
  }),
  "POST /pc/graphql": createService("pc", communityOperations),
  "POST /pb/graphql": createService("pb", consignmentOperations),
  "POST /pl/graphql": createService("pl", logisticsOperations),
  "POST /ps/graphql": createService("ps", { getTestString: () => "ok" }),
  "POST /pm/graphql": createService("pm", { getTestString: () => "ok" }),
};
