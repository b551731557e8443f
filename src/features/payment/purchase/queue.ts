let last: Promise<unknown> = Promise.resolve();

/**
 * Runs everything that changes the checkout's purchase, one task at a time. So changes reach the server in their order,
 * an old response cannot replace a newer one, and a payment starts only after all changes are finished.
 */
export function runInQueue<Result>(task: () => Promise<Result>): Promise<Result> {
  const result = last.then(task);
  last = result.catch(() => undefined);
  return result;
}

/**
 * Creates a sender for a choice that can change faster than the server responds. Sends only the latest waiting choice.
 */
export function createLatestSender<Choice>(send: (choice: Choice) => Promise<void>) {
  let lastNumber = 0;
  return (choice: Choice) => {
    lastNumber += 1;
    const number = lastNumber;
    return runInQueue(async () => (number === lastNumber ? send(choice) : undefined));
  };
}
