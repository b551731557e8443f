// @vitest-environment jsdom
import { expect, test } from "vitest";
import { createLatestSender, runInQueue } from "@/features/payment/purchase/queue";
import { eventually } from "@/platform/eventually.fixture";

test("sends only the latest of the waiting choices for each purchase, and then starts the payment", async () => {
  const sent: string[] = [];
  let fail = () => {};
  const slowFailure = new Promise<void>((_resolve, reject) => {
    fail = reject;
  });
  const choose = createLatestSender(async (choice: string) => {
    sent.push(choice);
    if (choice === "first") await slowFailure;
  });

  choose("bag", "first").catch(() => undefined);
  await eventually(() => expect(sent).not.toEqual([]));
  void choose("bag", "second");
  void choose("bag", "third");
  void choose("shirt", "other");
  const payment = runInQueue(async () => sent.push("payment"));
  await new Promise((resolve) => setTimeout(resolve));
  expect(sent).toEqual(["first"]);

  fail();
  await payment;
  expect(sent).toEqual(["first", "third", "other", "payment"]);
});
