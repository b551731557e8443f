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

/** The current step of the sheet. It is kept when the sheet closes. */
export const PcMomentRegistrationModalType = makeVar<EnumMomentBottomSheetType>(Step.Brand);
export const PcMomentRegistrationModalBrandInfo = makeVar<MomentDesignerGroup | null>(null);
export const PcPdMomentRegistrationModalCatergoryInfo = makeVar<MomentCategoryGroup | null>(null);

export function chooseBrand(brand: MomentDesignerGroup) {
  PcMomentRegistrationModalBrandInfo(brand);
  PcMomentRegistrationModalType(Step.Category);
}

/** The catalogue contains models only for the bags of two brands. All other models are typed. */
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

/** Clears the selections and returns to the first step. */
export function resetMomentRegistrationDataWithoutItemModels() {
  PcMomentRegistrationModalBrandInfo(null);
  PcPdMomentRegistrationModalCatergoryInfo(null);
  PcMomentRegistrationModalType(Step.Brand);
  chooseLetter(EnumPcFilterTarget.RegistrationModalBrand);
}
