type RouteLink = (link: string) => unknown;

let routeLink: RouteLink | undefined;

/** The app's router lies above the popups: it hands itself over as it starts. */
export function provideLinkRouter(route: RouteLink) {
  routeLink = route;
}

/** Opens what a link of the app names. */
export function followLink(link: string) {
  routeLink?.(link);
}
