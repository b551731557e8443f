import type { Routes } from "../http/router";
import { markup } from "../outside/pages/markup";
import { brandPayRoutes } from "./brandPay";
import { catalogueRoutes } from "./catalogue";
import { consignmentRoutes } from "./consignment";
import { articleRoutes } from "./pages/articlePages";
import { contentsRoutes } from "./pages/contents";
import { documentRoutes } from "./pages/documents";
import { faqRoutes } from "./pages/faq";
import { inviteRoutes } from "./pages/invite";
import { quickTransferRoutes } from "./quickTransfer";
import { storePage } from "./storePage";

/** The shop's web pages that the app opens. */
export const storeRoutes: Routes = {
  ...brandPayRoutes,
  ...quickTransferRoutes,
  ...consignmentRoutes,
  ...catalogueRoutes,
  ...faqRoutes,
  ...inviteRoutes,
  ...contentsRoutes,
  ...documentRoutes,
  ...articleRoutes,

  "GET /store/:platform": ({ params }) =>
    storePage("앱 스토어", markup`<h1>베스크</h1><p>${params.platform === "ios" ? "App Store" : "Google Play"}</p>`),
};
