import { makeVar } from "@apollo/client/cache";
import { chooseLetter, EnumPcFilterTarget } from "@/features/community/filter/brand/pickerState";
import { BrandChanelId, BrandHermesId } from "@/features/community/service/catalogue";
import type { MomentCategoryGroup, MomentDesignerGroup } from "@/state/messages/community";

export const EnumMomentBottomSheetType = {
  Brand: "Brand",
  Category: "Category",
  Model: "Model",
  TextField: " TextField",
} as const;
export type EnumMomentBottomSheetType = (typeof EnumMomentBottomSheetType)[keyof typeof EnumMomentBottomSheetType];

const Step = EnumMomentBottomSheetType;

/** How far the choice of a worn item has come. A sheet that was closed opens again where it was left. */
export const PcMomentRegistrationModalType = makeVar<EnumMomentBottomSheetType>(Step.Brand);
export const PcMomentRegistrationModalBrandInfo = makeVar<MomentDesignerGroup | null>(null);
export const PcPdMomentRegistrationModalCatergoryInfo = makeVar<MomentCategoryGroup | null>(null);

export function chooseBrand(brand: MomentDesignerGroup) {
  PcMomentRegistrationModalBrandInfo(brand);
  PcMomentRegistrationModalType(Step.Category);
}

/** The catalogue knows models for the bags of two brands; every other model is typed. */
export function chooseCategory(category: MomentCategoryGroup) {
  const brandId = PcMomentRegistrationModalBrandInfo()?.id;
  const hasModels = (brandId === BrandChanelId || brandId === BrandHermesId) && category.name === "가방";
  PcPdMomentRegistrationModalCatergoryInfo(category);
  PcMomentRegistrationModalType(hasModels ? Step.Model : Step.TextField);
}

export function backToCategories() {
  PcPdMomentRegistrationModalCatergoryInfo(null);
  PcMomentRegistrationModalType(Step.Category);
}

/** Back to the brands, with nothing chosen. */
export function resetMomentRegistrationDataWithoutItemModels() {
  PcMomentRegistrationModalBrandInfo(null);
  PcPdMomentRegistrationModalCatergoryInfo(null);
  PcMomentRegistrationModalType(Step.Brand);
  chooseLetter(EnumPcFilterTarget.RegistrationModalBrand);
}
