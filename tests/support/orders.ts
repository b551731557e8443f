import type { Page } from "@playwright/test";
import { expect } from "./fixtures";
import { button, checkbox, field, firstVisible } from "./locators";

export const orderSteps = (page: Page) => page.getByRole("list", { name: "진행상황" });

export async function fillInvoice(page: Page, number: string) {
  await button(page, "운송장 번호 등록").tap();
  await button(page, "선택하세요.").tap();
  await firstVisible(page, "한진택배").tap();
  await field(page, "운송장 번호").fill(number);
  await checkbox(page, "발송 정보를 정확히").tap();
  await expect(button(page, "등록하기")).toBeDisabled();
  await checkbox(page, "안전하게 포장하여").tap();
}

/**
 * Advances an order on the operator's page. Each label is the button of one step, such as a delivery or an inspection.
 */
export async function advanceOrder(staff: Page, purchaseId: string, ...labels: string[]) {
  for (const label of labels) {
    await staff.goto("/operator/orders");
    const taken = staff.waitForResponse((response) => response.request().method() === "POST");
    await button(staff.getByRole("region", { name: purchaseId }), label).click();
    await taken;
  }
}
