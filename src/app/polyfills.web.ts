/**
 * A screen keeps its sizes while another one covers it, as it does on phones. Browsers tell of sizes of 0 then, and a
 * list would give up its place.
 */
window.ResizeObserver = class extends window.ResizeObserver {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const drawn = entries.filter(({ target }) => target.getClientRects().length > 0);
      if (drawn.length > 0) callback(drawn, observer);
    });
  }
};
