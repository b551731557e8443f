type RouteLink = (link: string) => unknown;

let routeLink: RouteLink | undefined;

/** Sets the function that opens links. Called at app start, because `ui` must not import the navigation. */
export function provideLinkRouter(route: RouteLink) {
  routeLink = route;
}

/** Opens a deep link of the app. */
export function followLink(link: string) {
  routeLink?.(link);
}
