// @vitest-environment jsdom
import { act } from "react";
import { expect, test } from "vitest";
import { collectReports, type Report } from "@/analytics/reports.fixture";
import { setUsetProperties, useSetUserProperties } from "@/analytics/userProperties";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";

const user = {
  id: "7",
  name: "김지수",
  phoneNumber: "01012345678",
  isCertified: true,
  inviteCode: null,
  bannedUserIds: ["8"],
  accessToken: "Bearer secret-session",
  sendbirdAccessToken: "secret-chat",
  brandPayCustomerKey: "secret-payment",
  settlementMethods: [
    {
      id: "1",
      isDefault: true,
      bankAccountType: "HANA" as const,
      bankAccountHolder: "김지수",
      bankAccountNumber: "secret-account",
    },
  ],
};

const valuesOf = (reports: Report[] | undefined, member: string) =>
  reports?.flatMap((report) => (member in report ? [report[member]] : []));

test("all three services receive the signed-in user, but no secrets", async () => {
  const reports = collectReports();
  userVar(user);
  renderHook(useSetUserProperties);
  await eventually(() => expect(valuesOf(reports.monitoring, "user")).toEqual([{ id: "7", name: "김지수" }]));

  expect(valuesOf(reports.analytics, "userId")).toEqual(["7"]);
  expect(valuesOf(reports.analytics, "userProperties")).toEqual([
    expect.objectContaining({ name: "김지수", isCertified: "true", inviteCode: "", bannedUserIds: '["8"]' }),
  ]);
  expect(valuesOf(reports.marketing, "firstName")).toEqual(["김지수"]);
  expect(valuesOf(reports.marketing, "attribute")).toEqual([
    "id",
    "name",
    "phoneNumber",
    "isCertified",
    "bannedUserIds",
  ]);
  expect(valuesOf(reports.monitoring, "globalAttributes")).toEqual([
    expect.objectContaining({ phoneNumber: "01012345678" }),
  ]);
  expect(JSON.stringify(reports)).not.toMatch(/secret|accessToken|brandPayCustomerKey/i);

  // An unchanged user and a sign-out are not sent.
  act(() => void userVar({ ...user }));
  act(() => void userVar(null));
  act(() => void userVar({ ...user, id: "9", name: null, phoneNumber: null }));
  await eventually(() =>
    expect(valuesOf(reports.monitoring, "user")).toEqual([{ id: "7", name: "김지수" }, { id: "9" }]),
  );
  expect(valuesOf(reports.marketing, "firstName")).toEqual(["김지수", ""]);
  expect(valuesOf(reports.marketing, "phoneNumber")).toEqual(["01012345678", ""]);
});

test("a failure is reported and does not reach the caller", async () => {
  const reports = collectReports();
  const loop: Report = {};
  loop.itself = loop;
  await setUsetProperties({ loop });
  await eventually(() => expect(valuesOf(reports.monitoring, "error")).toHaveLength(1));
});
