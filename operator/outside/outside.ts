import { randomUUID } from "node:crypto";
import type { Push, PushMessage } from "../world/neighbours";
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

/** Apps keep listening while the shop is set back to its first state. */
const apps = new ConnectedApps();

/** The services beside the shop, as the app meets them. */
export function createOutside() {
  const launchingPushes: Push[] = [];
  const waitingLinks: AttributionLink[] = [];

  return {
    apps,
    reports: new Reports(),
    documents: new Documents(apps),
    realtime: new Realtime(apps),
    signIns: new SignIns(),
    payments: new Map<string, PaymentAttempt>(),
    certifications: new Map<string, Certification>(),
    /** The phone numbers that the fraud-history service knows. */
    fraudRecords: new Set<string>(),
    customerChat: new CustomerChat(),
    /** Devices on which the app has been started before. */
    installations: new Set<string>(),

    /** Tells how many apps it reached. */
    push({ message, arrival, device }: Push): number {
      const push = { message: { messageId: randomUUID(), ...message }, arrival, device };
      const isTapped = arrival === "tap";
      const reached = apps.send(isTapped ? "opened-push" : "push", push, device);
      if (reached === 0 && isTapped) launchingPushes.push(push);
      return reached;
    },

    /** The push whose tap started the app on this device. */
    takeLaunchingPush(device: string): PushMessage | undefined {
      const index = launchingPushes.findIndex((push) => !push.device || push.device === device);
      return index < 0 ? undefined : launchingPushes.splice(index, 1)[0]?.message;
    },

    /** A link that no running app takes waits for the next start. */
    followLink(link: AttributionLink): number {
      const reached = apps.send("attribution-link", link);
      if (reached === 0) waitingLinks.push(link);
      return reached;
    },

    keepLinkForStart(link: AttributionLink): void {
      waitingLinks.push(link);
    },

    takeWaitingLink: () => waitingLinks.shift(),
  };
}

export type Outside = ReturnType<typeof createOutside>;
