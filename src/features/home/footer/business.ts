import { buildSettings } from "@/config/appConfig";

const { name, latinName, representative, registration, mailOrderReport, address, phone, email } =
  buildSettings.business;

export const businessLines = [
  `상호명 : ${name} (${latinName})・대표 : ${representative}`,
  `사업자등록번호 : ${registration}・사업자정보확인`,
  `통신판매업 : 제 ${mailOrderReport}호`,
  `사업장소재지 : ${address}`,
  `HP : ${phone}`,
  `Email : ${email}`,
];

export const legalNotice = `${name}는 통신판매 중개자로서 통신판매의 당사자가 아니므로 개별 판매자가 등록한 상품 정보에 대해서 책임을 지지 않습니다. 단, 거래 과정에서 검수하고 보증하는 내용에 대한 책임은 당사에 있습니다.`;
