import type { Routes } from "../http/router";
import { accountOperations } from "./account";
import { createService } from "./service";

export const graphqlRoutes: Routes = {
  "POST /pd/graphql": createService("pd", accountOperations),
};
