import { expect, test } from "vitest";
import { getChanges, getNicknameError, getRefusalHint } from "@/features/settings/profile/profileRules";

test.each([
  ["", /2자 이상/],
  ["가", /2자 이상/],
  ["가 나", /띄어쓰기 없이/],
  ["ㅏㅏ", /띄어쓰기 없이/],
  ["ㅋㅋ옷장a1", /^$/],
])("the nickname '%s' shows the hint %s", (nickname, hint) => {
  expect(getNicknameError(nickname) ?? "").toMatch(hint);
});

test.each([
  { stored: "cafe", typed: ["새이름", "cafe"], sent: { nickname: "새이름" } },
  { stored: "cafe", typed: ["새이름", ""], sent: { nickname: "새이름", oradelNaverCafeId: "" } },
  { stored: "", typed: ["새이름", ""], sent: { nickname: "새이름", oradelNaverCafeId: "" } },
  { stored: "cafe", typed: ["옛이름", ""], sent: { oradelNaverCafeId: "" } },
  { stored: "", typed: ["새 이름", "mine"], sent: { oradelNaverCafeId: "mine" } },
  { stored: "", typed: ["새", ""], sent: {} },
])(
  "with the stored cafe id '$stored', saving $typed sends $sent",
  ({ stored, typed: [nickname = "", oradelNaverCafeId = ""], sent }) => {
    expect(getChanges({ nickname, oradelNaverCafeId }, { nickname: "옛이름", oradelNaverCafeId: stored })).toEqual(
      sent,
    );
  },
);

test.each([
  [JSON.stringify({ title: "실패", alert: "다른 사용자가 사용중인 닉네임입니다." }), "이미 사용중인 닉네임입니다."],
  ["닉네임 변경시 30일 동안 변경하실 수 없습니다.", "닉네임 변경시 30일 동안 변경하실 수 없습니다."],
  ["Internal server error", undefined],
])("the refusal %s is shown as %s", (message, hint) => {
  expect(getRefusalHint({ errors: [{ message }] })).toBe(hint);
});
