interface Opener {
  isConnected: boolean;
}

/**
 * Remembers which element opened each layer, so that the focus can return to it. Also keeps the openers of the layers
 * below, because a closing layer may have contained the opener.
 */
export function createFocusRestorer<Element extends Opener>() {
  let openers: readonly Element[] = [];
  let openCount = 0;
  let enteredCount = 0;

  /**
   * Returns a function to call when the layer closes. It calls `restoreFocus` with the latest opener that still exists.
   */
  return function openLayer(opener: Element | undefined) {
    if (openCount === 0) openers = [];
    openCount++;
    enteredCount++;
    if (opener) openers = [...openers, opener];
    const own = openers;

    return (restoreFocus: (opener: Element) => void) => {
      const enteredBefore = enteredCount;
      // The page below can take the focus only after React has rendered it as uncovered.
      setTimeout(() => {
        openCount--;
        const latest = own.findLast(({ isConnected }) => isConnected);
        const hasNewLayer = enteredCount > enteredBefore;
        if (latest && !hasNewLayer) restoreFocus(latest);
      });
    };
  };
}
