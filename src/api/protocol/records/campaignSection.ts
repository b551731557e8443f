import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { bool, string } from "@/api/gateway/kinds";
import { ImageDto } from "./image";
import { SearchItemResult } from "./itemSearch";
import { StringValue } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const StyleTextDto_FontType = enumeration({
  PRETENDARD: 0,
  NOTOSERIF: 1,
  ADDINGTONCF: 2,
  CORMORANT: 3,
  NANUM_MYEONGJO: 4,
  DIDOT: 5,
});
export type StyleTextDto_FontType = ValueOf<typeof StyleTextDto_FontType>;
export const [styleTextDto_FontTypeFromJSON, styleTextDto_FontTypeToJSON] = converters(StyleTextDto_FontType);

export const StyleTextDto = message("StyleTextDto", {
  content: [1, string],
  fontHexColor: [2, string],
  fontType: [3, StyleTextDto_FontType],
});
export type StyleTextDto = RecordOf<typeof StyleTextDto>;

export const CampaignSectionDto_Seller = message("CampaignSectionDto_Seller", {
  userId: [1, string],
  profile: [2, ImageDto],
  name: [3, string],
  isPowerSeller: [4, bool],
});
export type CampaignSectionDto_Seller = RecordOf<typeof CampaignSectionDto_Seller>;

export const CampaignSectionDto_Banner = message("CampaignSectionDto_Banner", {
  image: [1, ImageDto],
  deepLink: [2, string],
});
export type CampaignSectionDto_Banner = RecordOf<typeof CampaignSectionDto_Banner>;

export const ShortCutDto = message("ShortCutDto", {
  id: [1, string],
  image: [2, ImageDto],
  name: [3, string],
  deepLink: [5, string],
  nameTag: [100, string],
});
export type ShortCutDto = RecordOf<typeof ShortCutDto>;

export const CampaignSectionDto_Post = message("CampaignSectionDto_Post", {
  image: [1, ImageDto],
  name: [2, StringValue],
  subName: [3, StringValue],
  deepLink: [4, string],
});
export type CampaignSectionDto_Post = RecordOf<typeof CampaignSectionDto_Post>;

export const CampaignSectionDto_Items = message("CampaignSectionDto_Items", {
  subTitle: [1, StyleTextDto],
  description: [2, StringValue],
  firstItems: [3, SearchItemResult],
});
export type CampaignSectionDto_Items = RecordOf<typeof CampaignSectionDto_Items>;

export const CampaignSectionDto_LinkButton = message("CampaignSectionDto_LinkButton", {
  content: [1, string],
  deepLink: [2, string],
});
export type CampaignSectionDto_LinkButton = RecordOf<typeof CampaignSectionDto_LinkButton>;

export const CampaignSectionDto = message("CampaignSectionDto", {
  id: [1, string],
  title: [10, StyleTextDto],
  seller: [11, CampaignSectionDto_Seller],
  banner: [12, CampaignSectionDto_Banner],
  shortCuts: [13, repeated(ShortCutDto)],
  posts: [14, repeated(CampaignSectionDto_Post)],
  items: [15, CampaignSectionDto_Items],
  link: [16, CampaignSectionDto_LinkButton],
  nameTag: [100, string],
});
export type CampaignSectionDto = RecordOf<typeof CampaignSectionDto>;
