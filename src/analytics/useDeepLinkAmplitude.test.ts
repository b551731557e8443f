// @vitest-environment jsdom
import { expect, test } from "vitest";
import { collectReports } from "@/analytics/reports.fixture";
import { useDeepLinkAmplitude } from "@/analytics/useDeepLinkAmplitude";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";

test.each([
  { kind: "user_invite", isDeferred: true, data: { userId: "5" }, event: "user_invite", parameters: { user_id: "5" } },
  { kind: "user_invite", isDeferred: false, data: {}, event: "user_invite", parameters: { user_id: "" } },
  {
    kind: "install_from_where",
    isDeferred: true,
    data: { deep_link_sub1: "partner" },
    event: "install_from_where",
    parameters: { company_name: "partner" },
  },
  { kind: "install_from_where", isDeferred: false, data: {}, event: "from_where", parameters: { company_name: "" } },
  {
    kind: "blog",
    isDeferred: false,
    data: { deep_link_sub1: "naver" },
    event: "from_where",
    parameters: { channel: "naver" },
  },
])(
  "a link of type $kind (deferred: $isDeferred) is logged as $event",
  async ({ kind, isDeferred, data, event, parameters }) => {
    const reports = collectReports();
    userVar({ id: "7" });
    const { onLogEventDeepLinkValue } = renderHook(useDeepLinkAmplitude)[0] ?? {};

    for (const nothing of [undefined, { isDeferred }, { isDeferred, data }]) onLogEventDeepLinkValue?.(nothing);
    onLogEventDeepLinkValue?.({ isDeferred, data: { ...data, deep_link_value: kind } });

    await eventually(() => expect(reports.analytics).toMatchObject([{ event, parameters }]));
  },
);
