import { readServerError } from "@/api/serverError";

export interface Profile {
  nickname: string;
  oradelNaverCafeId: string;
}

export const CAFE_ID = /^[A-Za-z0-9_-]*$/;

/** What is wrong with a nickname, as far as the phone can tell. */
export function nicknameFault(nickname: string) {
  if (nickname.length < 2) return "닉네임은 2자 이상 입력해주세요.";
  return /^[ㄱ-ㅎ가-힣A-Za-z0-9]+$/.test(nickname) ? undefined : "닉네임은 띄어쓰기 없이 한글,영문,숫자만 가능해요.";
}

const TAKEN = "이미 사용중인 닉네임입니다.";
const shownAsSaid = [TAKEN, "사용하실 수 없는 닉네임입니다.", "닉네임 변경시 30일 동안 변경하실 수 없습니다."];

/** The server's reason against a nickname, where it is one that people are told. */
export function refusalHint(error: unknown) {
  const { message } = readServerError(error);
  if (message === "다른 사용자가 사용중인 닉네임입니다.") return TAKEN;
  return shownAsSaid.find((reason) => reason === message);
}

/** What of the form is sent. An empty cafe id goes along with a new nickname. */
export function changesOf(form: Profile, stored: Profile): Partial<Profile> {
  const { nickname, oradelNaverCafeId } = form;
  const isNewNickname = nickname !== stored.nickname && !nicknameFault(nickname);
  const isNewCafeId = oradelNaverCafeId !== stored.oradelNaverCafeId && CAFE_ID.test(oradelNaverCafeId);
  return {
    ...(isNewNickname && { nickname }),
    ...((isNewCafeId || (isNewNickname && oradelNaverCafeId === "")) && { oradelNaverCafeId }),
  };
}
