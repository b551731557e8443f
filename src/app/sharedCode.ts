/** No-op: native bundles already contain all code. */
export function loadSharedCodeOnDemand() {}
