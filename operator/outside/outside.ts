import { randomUUID } from "node:crypto";
import type { Push, PushMessage } from "../world/outsideServices";
import type { Certification, PaymentAttempt } from "../world/payments";
import { ConnectedApps } from "./connectedApps";
import { CustomerChat } from "./customerChat";
import { Documents } from "./documents";
import { Realtime } from "./realtime";
import { Reports } from "./reports";
import { SignIns } from "./signIns";

export interface AttributionLink {
  isDeferred: boolean;
  data: Record<string, unknown>;
}

/** Created once, because the apps stay connected when the shop is reset. */
const apps = new ConnectedApps();

/** The outside services that the app talks to. */
export function createOutside() {
  const launchingPushes: Push[] = [];
  const pendingLinks: AttributionLink[] = [];

  return {
    apps,
    reports: new Reports(),
    documents: new Documents(apps),
    realtime: new Realtime(apps),
    signIns: new SignIns(),
    payments: new Map<string, PaymentAttempt>(),
    certifications: new Map<string, Certification>(),
    /** Phone numbers with a record at the fraud-history service. */
    fraudRecords: new Set<string>(),
    customerChat: new CustomerChat(),
    /** Devices that have started the app before. */
    installations: new Set<string>(),

    /** Returns the number of apps reached. A tap that reaches none starts the app: see `takeLaunchingPush`. */
    push({ message, arrival, device }: Push): number {
      const push = { message: { messageId: randomUUID(), ...message }, arrival, device };
      const isTapped = arrival === "tap";
      const reached = apps.send(isTapped ? "opened-push" : "push", push, device);
      if (reached === 0 && isTapped) launchingPushes.push(push);
      return reached;
    },

    /** Returns the push whose tap has started the app on this device. */
    takeLaunchingPush(device: string): PushMessage | undefined {
      const index = launchingPushes.findIndex((push) => !push.device || push.device === device);
      return index < 0 ? undefined : launchingPushes.splice(index, 1)[0]?.message;
    },

    /** Returns the number of apps reached. If none is running, the next one to start receives the link. */
    openLink(link: AttributionLink): number {
      const reached = apps.send("attribution-link", link);
      if (reached === 0) pendingLinks.push(link);
      return reached;
    },

    keepLinkForStart(link: AttributionLink): void {
      pendingLinks.push(link);
    },

    takePendingLink: () => pendingLinks.shift(),
  };
}

export type Outside = ReturnType<typeof createOutside>;
