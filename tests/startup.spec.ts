/*
 * Checks what happens when the app opens: which reports and registrations leave it, and how it
 * blocks a version below the configured minimum. Each test sets up its request log or remote
 * switch before opening the page, because both matter from the first load.
 */
import { expect, test } from "./support/fixtures";
import { waitForSplashToClose } from "./support/gestures";
import { sentVariables, waitForNetworkIdle } from "./support/requests";

test("each start is reported to all three services, and the installation only once", async ({ page, operator }) => {
  const sent = sentVariables(page);
  const registrations = () => sent("userCreateDeviceWithFirstConnect");
  const starts = async () => {
    const reports = await operator.reports();
    // A report counts whether it carries the name in `event` or in `action`.
    return reports.filter(({ event, action }) => [event, action].includes("start_session"));
  };

  await page.goto("/");
  await expect.poll(starts).toHaveLength(3);
  const told = { event_id: "start_session", sdk_version: "3.15.2", device_id: expect.stringMatching(/^\w{16}$/) };
  // Marketing is matched on the remaining properties, without `event_id`.
  const { event_id: _name, ...properties } = told;
  expect(await starts()).toEqual(
    expect.arrayContaining([
      expect.objectContaining({ sink: "analytics", parameters: expect.objectContaining(told) }),
      expect.objectContaining({
        sink: "monitoring",
        attributes: { vuduzodDatadogActiononProperty: expect.objectContaining(told) },
      }),
      expect.objectContaining({
        sink: "marketing",
        properties: expect.objectContaining({ ...properties, item_id: "missing_item_id" }),
      }),
    ]),
  );
  // The registration reads the device data itself, so it can be sent later than the reports.
  await expect.poll(registrations).toHaveLength(1);

  await page.reload();
  // Reports add up since the last reset: 3 from the first start plus 3 from the reload.
  await expect.poll(starts).toHaveLength(6);
  // A second registration could still be on its way, and counting too early would miss it.
  await waitForNetworkIdle(page);
  expect(registrations()).toHaveLength(1);
});

test("an app that is too old shows only the update dialog", async ({ page, context, operator }) => {
  await operator.setSwitch("appControllerData", { minAppBinaryVersion: { ios: "99.0.0", aos: "99.0.0" } });

  await page.goto("/");
  const dialog = page.getByRole("alertdialog");
  await expect(dialog).toContainText("업데이트가 필요합니다.");
  const takesTouches = ([x, y]: [number, number]) =>
    page.evaluate(([x, y]) => Boolean(document.elementFromPoint(x, y)?.closest("[role=alertdialog]")), [x, y] as const);
  const places: [number, number][] = [
    [20, 20],
    [195, 700],
    [195, 825],
  ];
  // Until the splash screen is gone, the hit test could find it instead of the dialog.
  await waitForSplashToClose(page);
  expect(await Promise.all(places.map(takesTouches))).toEqual([true, true, true]);

  // Listening starts before the tap, or a page that opens quickly could be missed.
  const store = context.waitForEvent("page");
  await dialog.getByRole("button", { name: "확인" }).tap();
  expect((await store).url()).toMatch(/\/store\/ios$/);
  await expect(dialog).toBeVisible();
});
