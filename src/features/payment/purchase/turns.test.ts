import { expect, test } from "vitest";
import { inTurn, lastInTurn } from "@/features/payment/purchase/turns";
import { eventually } from "@/platform/eventually.fixture";

test("while one choice is under way the next wait, only the last of them is sent, and a payment comes after it", async () => {
  const sent: string[] = [];
  let fail = () => {};
  const slowFailure = new Promise<void>((_resolve, reject) => {
    fail = reject;
  });
  const choose = lastInTurn(async (choice: string) => {
    sent.push(choice);
    if (choice === "first") await slowFailure;
  });

  choose("first").catch(() => undefined);
  await eventually(() => expect(sent).not.toEqual([]));
  void choose("second");
  void choose("third");
  const payment = inTurn(async () => sent.push("payment"));
  await new Promise((resolve) => setTimeout(resolve));
  expect(sent).toEqual(["first"]);

  fail();
  await payment;
  expect(sent).toEqual(["first", "third", "payment"]);
});
