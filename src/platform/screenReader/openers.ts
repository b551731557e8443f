interface Opener {
  isConnected: boolean;
}

/** Remembers what opened each layer. A closing layer may take the opener of the next one with it. */
export function createOpeners<Element extends Opener>() {
  let openers: readonly Element[] = [];
  let open = 0;
  let entered = 0;

  /** Returns the function for the layer's end, which hands the latest opener that is still there to `giveBack`. */
  return function enter(opener: Element | undefined) {
    if (open === 0) openers = [];
    open++;
    entered++;
    if (opener) openers = [...openers, opener];
    const own = openers;

    return (giveBack: (opener: Element) => void) => {
      const enteredBefore = entered;
      // What lies beneath cannot take the focus until React has drawn it as uncovered.
      setTimeout(() => {
        open--;
        const latest = own.findLast(({ isConnected }) => isConnected);
        const isFollowed = entered > enteredBefore;
        if (latest && !isFollowed) giveBack(latest);
      });
    };
  };
}
