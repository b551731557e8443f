// @vitest-environment jsdom
import { expect, test } from "vitest";
import { collectReports } from "@/analytics/reports.fixture";
import { useDeepLinkAmplitude } from "@/analytics/useDeepLinkAmplitude";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";
import { userVar } from "@/state/person/session";

test.each([
  { kind: "user_invite", isDeferred: true, data: { userId: "5" }, event: "user_invite", told: { user_id: "5" } },
  { kind: "user_invite", isDeferred: false, data: {}, event: "user_invite", told: { user_id: "" } },
  {
    kind: "install_from_where",
    isDeferred: true,
    data: { deep_link_sub1: "partner" },
    event: "install_from_where",
    told: { company_name: "partner" },
  },
  { kind: "install_from_where", isDeferred: false, data: {}, event: "from_where", told: { company_name: "" } },
  {
    kind: "blog",
    isDeferred: false,
    data: { deep_link_sub1: "naver" },
    event: "from_where",
    told: { channel: "naver" },
  },
])(
  "a link of the kind $kind (deferred: $isDeferred) counts as $event",
  async ({ kind, isDeferred, data, event, told }) => {
    const reports = collectReports();
    userVar({ id: "7" });
    const { onLogEventDeepLinkValue } = showHook(useDeepLinkAmplitude)[0] ?? {};

    for (const nothing of [undefined, { isDeferred }, { isDeferred, data }]) onLogEventDeepLinkValue?.(nothing);
    onLogEventDeepLinkValue?.({ isDeferred, data: { ...data, deep_link_value: kind } });

    await eventually(() => expect(reports.analytics).toMatchObject([{ event, parameters: told }]));
  },
);
