let last: Promise<unknown> = Promise.resolve();

/**
 * Whatever changes the checkout's purchase takes its turn here. So the server hears of changes in the order in which
 * they were made, no older answer can replace a newer one, and a payment starts only on settled terms.
 */
export function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const result = last.then(work);
  last = result.catch(() => undefined);
  return result;
}

/** For a choice that can change faster than the server answers: of those that wait for their turn, the last is sent. */
export function lastInTurn<Choice>(send: (choice: Choice) => Promise<void>) {
  let asked = 0;
  return (choice: Choice) => {
    asked += 1;
    const own = asked;
    return inTurn(async () => (own === asked ? send(choice) : undefined));
  };
}
