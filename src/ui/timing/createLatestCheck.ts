/**
 * Returns a function to call at the start of a request. It returns the check whether no other request has started since.
 * Use it if only the latest response counts.
 */
export function createLatestCheck() {
  let latest = 0;
  return () => {
    latest += 1;
    const own = latest;
    return () => own === latest;
  };
}
