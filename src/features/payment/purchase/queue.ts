import { runInOrder } from "@/ui/timing/sendInOrder";

/**
 * Runs everything that changes the checkout's purchase, one task at a time. So changes reach the server in their order,
 * an old response cannot replace a newer one, and a payment starts only after all changes are finished.
 */
export function runInQueue<Result>(task: () => Promise<Result>): Promise<Result> {
  return runInOrder("purchase", task);
}

/**
 * Creates a sender for a choice that can change faster than the server responds. Sends only the latest waiting choice
 * for each purchase.
 */
export function createLatestSender<Choice>(send: (choice: Choice) => Promise<void>) {
  const latestTasks = new Map<string, () => Promise<void>>();
  return (purchaseId: string, choice: Choice) => {
    const task = async () => (latestTasks.get(purchaseId) === task ? send(choice) : undefined);
    latestTasks.set(purchaseId, task);
    return runInQueue(task);
  };
}
