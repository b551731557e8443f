import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useEffect } from "react";
import { useNoticeDirectTradingInput } from "@/features/selling/form/useNoticeDirectTradingInput";
import { BottomSheetHeader } from "@/features/selling/name/BottomSheetHeader";
import { FilterBrand } from "@/features/selling/name/FilterBrand";
import { FilterTextField } from "@/features/selling/name/FilterTextField";
import { FilterCategory, FilterModel, FilterSizeType } from "@/features/selling/name/listSteps";
import {
  type EnumItemDraftBottomSheetType,
  handleClearUploadItemModal,
  handleCloseUploadItemModal,
  uploadItemModalVar,
} from "@/features/selling/name/pickerState";
import { openPickerOnDraft } from "@/features/selling/name/steps";
import { type ItemNaming, isLoaded, useDraft } from "@/state/selling/draft";
import { BottomSheetLBGeneral } from "@/ui/sheet/BottomSheetLBGeneral";

const steps: Record<EnumItemDraftBottomSheetType, ComponentType<{ picks: ItemNaming }>> = {
  BRAND: FilterBrand,
  CATEGORY: FilterCategory,
  MODEL: FilterModel,
  SIZE_TYPE: FilterSizeType,
  TEXT_FIELD: FilterTextField,
};

/** Names the item: by brand, category, model and size, or in the seller's own words. */
export function ItemDraftBottomSheet() {
  const { open, bottomSheetType, uploadItemModal } = useReactiveVar(uploadItemModalVar);
  const remind = useNoticeDirectTradingInput();
  const Step = steps[bottomSheetType];
  useFollowLateDraft();

  function tidyUp() {
    handleClearUploadItemModal();
    remind();
  }

  return (
    <BottomSheetLBGeneral
      isVisible={open}
      insetsNone={bottomSheetType === "TEXT_FIELD"}
      onPress={handleCloseUploadItemModal}
      modalHide={tidyUp}
    >
      <BottomSheetHeader step={bottomSheetType} picks={uploadItemModal} />
      <Step picks={uploadItemModal} />
    </BottomSheetLBGeneral>
  );
}

/** A sheet that was opened before the draft had arrived turns to its name, unless the seller has begun to pick. */
function useFollowLateDraft() {
  const hasArrived = useDraft(isLoaded);
  useEffect(() => {
    const { open, bottomSheetType } = uploadItemModalVar();
    if (hasArrived && open && bottomSheetType === "BRAND") openPickerOnDraft();
  }, [hasArrived]);
}
