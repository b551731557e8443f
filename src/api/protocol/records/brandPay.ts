import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { string, uint32, uint64 } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const BrandPayPaymentMethodDto_BrandPayPaymentMethodOwnerType = enumeration({
  CORPORATION: 0,
  PRIVATE: 1,
  UNKNOWN: 2,
});
export type BrandPayPaymentMethodDto_BrandPayPaymentMethodOwnerType = ValueOf<
  typeof BrandPayPaymentMethodDto_BrandPayPaymentMethodOwnerType
>;
export const [
  brandPayPaymentMethodDto_BrandPayPaymentMethodOwnerTypeFromJSON,
  brandPayPaymentMethodDto_BrandPayPaymentMethodOwnerTypeToJSON,
] = converters(BrandPayPaymentMethodDto_BrandPayPaymentMethodOwnerType);

export const BrandPayPaymentMethodDto_BrandPayDiscountCardPromotion = message(
  "BrandPayPaymentMethodDto_BrandPayDiscountCardPromotion",
  {
    cardName: [1, string],
    discountCode: [2, string],
    discountAmount: [3, uint64],
    dueDateAt: [4, uint64],
    balance: [5, uint64],
    minimumPaymentAmount: [6, uint64],
    maximumPaymentAmount: [7, uint64],
  },
);
export type BrandPayPaymentMethodDto_BrandPayDiscountCardPromotion = RecordOf<
  typeof BrandPayPaymentMethodDto_BrandPayDiscountCardPromotion
>;

export const BrandPayPaymentMethodDto = message("BrandPayPaymentMethodDto", {
  id: [1, string],
  name: [2, string],
  number: [3, string],
  bankType: [4, string],
  cardType: [5, string],
  officialIconUrl: [6, string],
  registeredAt: [7, uint64],
  installmentMinimumAmount: [8, uint32],
  interestFreeInstallmentFreeMonths: [9, uint32],
  ownerType: [10, BrandPayPaymentMethodDto_BrandPayPaymentMethodOwnerType],
  promotions: [11, BrandPayPaymentMethodDto_BrandPayDiscountCardPromotion],
});
export type BrandPayPaymentMethodDto = RecordOf<typeof BrandPayPaymentMethodDto>;
