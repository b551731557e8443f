const memberTerms = "본 이벤트는 VESK앱 회원 대상 이벤트입니다.";
const prizeTerms =
  "경품 내역에 상세 명시되지 않은 색상이나 하드웨어 등은 랜덤으로 지급되며, 교환 및 환불이 불가능합니다.";
const contactTerms = "당첨되신 분들께는 개별 연락을 드리며, 미당첨자에게는 별도의 연락을 드리지 않습니다.";
const winnerTerms = [
  "당첨자의 경우 72시간 내에 회신이 없으면 당첨이 자동 취소됩니다.",
  "회원정보가 일치하지 않거나 부당한 방법으로 응모한 고객의 경우 응모 취소 및 추후 이벤트 응모 시 불이익을 받을 수 있습니다.",
  "제세공과금 및 관부가세는 본인 부담이며, 제세공과금 관련 서류를 제출하지 않을 시 당첨이 취소됩니다.",
  "모든 경품은 정품이며 VESK에서 정품 검수 완료 후 경품 발송합니다.",
];

/** The terms on each page of the draw. */
export const notices = {
  campaign: [
    ` ${memberTerms}`,
    prizeTerms,
    contactTerms,
    ...winnerTerms,
    "경품은 제세공과금 입금 확인 후에 발송됩니다.",
  ],
  ended: [` ${memberTerms}`, prizeTerms, ...winnerTerms],
  winners: [memberTerms, prizeTerms, contactTerms, ...winnerTerms],
};
