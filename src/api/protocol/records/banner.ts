import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { string, uint32 } from "@/api/gateway/kinds";
import { ImageDto } from "./image";
import { TargetFilterDto } from "./targetFilter";
import { StringValue, UInt64Value } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const LinkDto = message("LinkDto", {
  deepLink: [1, StringValue],
  urlLink: [2, StringValue],
});
export type LinkDto = RecordOf<typeof LinkDto>;

export const DurationUnit = enumeration({ MINUTES: 0, HOURS: 1, DAYS: 2, WEEKS: 3, MONTHS: 4 });
export type DurationUnit = ValueOf<typeof DurationUnit>;
export const [durationUnitFromJSON, durationUnitToJSON] = converters(DurationUnit);

export const AdminBannerDto = message("AdminBannerDto", {
  id: [1, string],
  nameTag: [2, string],
  image: [3, ImageDto],
  titles: [4, repeated(string)],
  subtitles: [5, repeated(string)],
  link: [6, LinkDto],
  hideUntilDurationValue: [7, uint32],
  hideUntilDurationUnit: [8, DurationUnit],
  targetItemIds: [9, repeated(string)],
  fromAt: [10, UInt64Value],
  toAt: [11, UInt64Value],
  targetFilter: [12, TargetFilterDto],
});
export type AdminBannerDto = RecordOf<typeof AdminBannerDto>;

export const BannerDto = message("BannerDto", {
  image: [1, ImageDto],
  deepLink: [2, string],
});
export type BannerDto = RecordOf<typeof BannerDto>;

export const AdminBannerDto_TargetType = enumeration({ BELT_BANNER: 0, FRONT_POP_UP: 1 });
export type AdminBannerDto_TargetType = ValueOf<typeof AdminBannerDto_TargetType>;
export const [adminBannerDto_TargetTypeFromJSON, adminBannerDto_TargetTypeToJSON] =
  converters(AdminBannerDto_TargetType);
