export const ADD_IN_TIME = "48시간 내 미입력 시 거래가 자동 취소됩니다.\n(주말, 공휴일 제외)";
export const CHANGE_IN_TIME = "48시간 이내로만 수정이 가능합니다.\n(주말, 공휴일 제외)";
export const CHANGE_UNTIL_CONFIRMED = "구매 확정 전까지 수정 가능합니다.";
