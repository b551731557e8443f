import { readServerError } from "@/api/serverError";

export interface Profile {
  nickname: string;
  oradelNaverCafeId: string;
}

export const CAFE_ID = /^[A-Za-z0-9_-]*$/;

/** Returns the validation error of a nickname, or undefined. The server checks more rules. */
export function getNicknameError(nickname: string) {
  if (nickname.length < 2) return "닉네임은 2자 이상 입력해주세요.";
  return /^[ㄱ-ㅎ가-힣A-Za-z0-9]+$/.test(nickname) ? undefined : "닉네임은 띄어쓰기 없이 한글,영문,숫자만 가능해요.";
}

const TAKEN = "이미 사용중인 닉네임입니다.";
const shownReasons = [TAKEN, "사용하실 수 없는 닉네임입니다.", "닉네임 변경시 30일 동안 변경하실 수 없습니다."];

/** Returns the hint for a nickname that the server refused. Undefined for errors that are not shown as a hint. */
export function getRefusalHint(error: unknown) {
  const { message } = readServerError(error);
  if (message === "다른 사용자가 사용중인 닉네임입니다.") return TAKEN;
  return shownReasons.find((reason) => reason === message);
}

/** Returns the changed fields to send. An empty cafe id is also sent with a new nickname. */
export function getChanges(form: Profile, stored: Profile): Partial<Profile> {
  const { nickname, oradelNaverCafeId } = form;
  const isNewNickname = nickname !== stored.nickname && !getNicknameError(nickname);
  const isNewCafeId = oradelNaverCafeId !== stored.oradelNaverCafeId && CAFE_ID.test(oradelNaverCafeId);
  return {
    ...(isNewNickname && { nickname }),
    ...((isNewCafeId || (isNewNickname && oradelNaverCafeId === "")) && { oradelNaverCafeId }),
  };
}
