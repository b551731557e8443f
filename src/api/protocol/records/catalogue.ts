import { message, type RecordOf, repeated } from "@/api/gateway/codec";
import { string } from "@/api/gateway/kinds";
import { ImageDto } from "./image";
import { StringValue } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const DesignerDto = message("DesignerDto", {
  id: [1, string],
  name: [2, string],
  nameForKorean: [3, string],
  icon: [4, ImageDto],
  nameTag: [100, string],
});
export type DesignerDto = RecordOf<typeof DesignerDto>;

export const CategoryDto = message("CategoryDto", {
  id: [1, string],
  name: [2, string],
  nameForKorean: [3, string],
  nameTag: [100, string],
});
export type CategoryDto = RecordOf<typeof CategoryDto>;

export const ProductDto = message("ProductDto", {
  id: [1, string],
  name: [2, string],
  thumbnail: [3, ImageDto],
  nameTag: [4, string],
  representativeDesigner: [100, DesignerDto],
  designers: [101, repeated(DesignerDto)],
  representativeCategory: [102, CategoryDto],
  categories: [103, repeated(CategoryDto)],
});
export type ProductDto = RecordOf<typeof ProductDto>;

export const ProductGroupDto = message("ProductGroupDto", {
  id: [1, string],
  name: [2, string],
  thumbnail: [3, ImageDto],
  productIds: [4, repeated(string)],
});
export type ProductGroupDto = RecordOf<typeof ProductGroupDto>;

/** The fields are in the order in which they are written, not sorted by number. */
export const LineupDto = message("LineupDto", {
  id: [1, string],
  name: [2, string],
  designerId: [3, StringValue],
  productIds: [5, repeated(string)],
  thumbnail: [4, ImageDto],
});
export type LineupDto = RecordOf<typeof LineupDto>;
