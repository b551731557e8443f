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
import { openNamePicker } from "@/features/selling/name/steps";
import { type ItemNaming, isLoaded, useDraft } from "@/state/selling/draft";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";

const steps: Record<EnumItemDraftBottomSheetType, ComponentType<{ picks: ItemNaming }>> = {
  BRAND: FilterBrand,
  CATEGORY: FilterCategory,
  MODEL: FilterModel,
  SIZE_TYPE: FilterSizeType,
  TEXT_FIELD: FilterTextField,
};

/** Sets the item's name: from brand, category, model and size, or as text that the seller types. */
export function ItemDraftBottomSheet() {
  const { open, bottomSheetType, uploadItemModal } = useReactiveVar(uploadItemModalVar);
  const remindMeetingPlace = useNoticeDirectTradingInput();
  const Step = steps[bottomSheetType];
  useUpdateStepAfterLoad();

  function handleHidden() {
    handleClearUploadItemModal();
    remindMeetingPlace();
  }

  return (
    <BottomSheetLBGeneral
      closesOnLink
      isVisible={open}
      insetsNone={bottomSheetType === "TEXT_FIELD"}
      onPress={handleCloseUploadItemModal}
      modalHide={handleHidden}
    >
      <BottomSheetHeader step={bottomSheetType} picks={uploadItemModal} />
      <Step picks={uploadItemModal} />
    </BottomSheetLBGeneral>
  );
}

/** Updates the step if the draft loads after the sheet was opened, unless the seller has already selected a brand. */
function useUpdateStepAfterLoad() {
  const hasLoaded = useDraft(isLoaded);
  useEffect(() => {
    const { open, bottomSheetType } = uploadItemModalVar();
    if (hasLoaded && open && bottomSheetType === "BRAND") openNamePicker();
  }, [hasLoaded]);
}
