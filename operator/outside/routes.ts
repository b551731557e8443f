import type { Routes } from "../http/router";

export const outsideRoutes: Routes = {};
