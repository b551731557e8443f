import { expect } from "@playwright/test";
import { type Fiber, INSETS } from "./native/view";
import type { Phone } from "./Phone";
import type { Entry } from "./table";

/** Checks that a full-height sheet covers everything except the status bar. Ignores other sheets. */
export function expectFullHeight(phone: Phone, { kind, name }: Entry) {
  const { contents } = phone.module<typeof import("@/app/contents")>("@/app/contents");
  const { frame } = Object(Object(contents)[kind]?.[name]);
  const { FullSheetContainer } = phone.module<typeof import("@/ui/overlay/sheet/frames")>("@/ui/overlay/sheet/frames");
  const fullSheets = phone.module<typeof import("@/ui/overlay/screenSheet/fullSheets")>(
    "@/ui/overlay/screenSheet/fullSheets",
  );
  if (![FullSheetContainer, ...Object.values(fullSheets)].includes(frame)) return;

  const isWithin = (fiber?: Fiber | null): boolean =>
    Boolean(fiber) && (fiber?.elementType === frame || isWithin(fiber?.return));
  const sheet = phone.views.find(({ handle }) => isWithin(handle));
  expect(sheet && phone.edgesOf(sheet).top).toBe(INSETS.top);
}
