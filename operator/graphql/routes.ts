import type { Routes } from "../http/router";

export const graphqlRoutes: Routes = {};
