import * as pictures from "@/assets/icons/payment/issuers";

/** The keys are the payment provider's short names for banks and card companies. */
type Pictures = Partial<Record<string, pictures.IssuerPicture>>;

const bankIcons: Pictures = {
  경남: pictures.BNKBank,
  광주: pictures.JBBank,
  국민: pictures.KBBank,
  기업: pictures.IBKBank,
  농협: pictures.NHBank,
  단위농협: pictures.NHBank,
  산업: pictures.KDBBank,
  새마을: pictures.MGBank,
  산림: pictures.SJBank,
  수협: pictures.SuhyupBank,
  신한: pictures.ShinhanBank,
  신협: pictures.ShinhyupBank,
  씨티: pictures.CitiBank,
  우리: pictures.WooriBank,
  우체국: pictures.PostBank,
  저축: pictures.SBBank,
  전북: pictures.JBBank,
  카카오: pictures.KakaoBank,
  케이: pictures.KBank,
  토스: pictures.TossBank,
  하나: pictures.HanaBank,
  SC제일: pictures.SCBank,
};

const cardCompanies: Pictures = {
  국민: pictures.KBCard,
  농협: pictures.NHCard,
  롯데: pictures.LotteCard,
  삼성: pictures.SamsungCard,
  새마을: pictures.MGBank,
  수협: pictures.SuhyupCard,
  신한: pictures.ShinhanCard,
  신협: pictures.ShinhyupBank,
  씨티: pictures.CitiCard,
  우리: pictures.WooriCard,
  우체국: pictures.PostBank,
  저축: pictures.SBBank,
  전북: pictures.JBCard,
  광주: pictures.JBCard,
  하나: pictures.HanaCard,
  현대: pictures.HyundaiCard,
  BC: pictures.BCCard,
};

const cardIcons: Pictures = { ...cardCompanies, 카카오: pictures.KakaoBank, 토스: pictures.TossCard };

const bankIconsForIssuerCard: Pictures = {
  ...bankIcons,
  대구: pictures.DGBBank,
  부산: pictures.BNKBank,
  제주: pictures.ShinhanBank,
};

const cardIconsForIssuerCard: Pictures = {
  ...cardCompanies,
  산업: pictures.KDBBank,
  제주: pictures.ShinhanCard,
  카카오뱅크: pictures.KakaoBank,
};

const lookUp = (table: Pictures, fallback: pictures.IssuerPicture) => (name?: string | null) =>
  table[name ?? ""] ?? fallback;

/** For `IssuerMark`. */
export const getBrandPayIconBank = lookUp(bankIcons, pictures.VeskBank);
export const getBrandPayIconCard = lookUp(cardIcons, pictures.VeskCard);

/** For `IssuerCard`. */
export const getBrandPayBanks = lookUp(bankIconsForIssuerCard, pictures.VeskBank);
export const getBrandPayCards = lookUp(cardIconsForIssuerCard, pictures.VeskCard);
