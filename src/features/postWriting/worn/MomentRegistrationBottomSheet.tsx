import { useReactiveVar } from "@apollo/client/react";
import { type ComponentType, useEffect } from "react";
import { loadUntilDone } from "@/api/recovery";
import { loadMomentCatalogue } from "@/features/community/service/catalogue";
import { MomentRegistrationBottomSheetHeader } from "@/features/postWriting/worn/MomentRegistrationBottomSheetHeader";
import { MomentRegistrationFilterTextField } from "@/features/postWriting/worn/MomentRegistrationFilterTextField";
import {
  MomentRegistrationFilterBrand,
  MomentRegistrationFilterCategoryModal,
  MomentRegistrationFilterModelModal,
} from "@/features/postWriting/worn/pickers";
import {
  EnumMomentBottomSheetType,
  PcMomentRegistrationModalType,
  resetMomentRegistrationDataWithoutItemModels,
} from "@/features/postWriting/worn/steps";
import { BottomSheetLBGeneral } from "@/ui/overlay/screenSheet/BottomSheetLBGeneral";

const Step = EnumMomentBottomSheetType;

const views: Record<EnumMomentBottomSheetType, ComponentType<{ onAdded: () => void }>> = {
  [Step.Brand]: MomentRegistrationFilterBrand,
  [Step.Category]: MomentRegistrationFilterCategoryModal,
  [Step.Model]: MomentRegistrationFilterModelModal,
  [Step.TextField]: MomentRegistrationFilterTextField,
};

/** Selects a worn item in steps: brand, category, model. */
export function MomentRegistrationBottomSheet({ isVisible, close }: { isVisible: boolean; close: () => void }) {
  const step = useReactiveVar(PcMomentRegistrationModalType);

  useEffect(() => loadUntilDone(loadMomentCatalogue), []);

  function finish() {
    close();
    resetMomentRegistrationDataWithoutItemModels();
  }

  return (
    <BottomSheetLBGeneral isVisible={isVisible} insetsNone={step === Step.TextField} onPress={close}>
      <MomentRegistrationBottomSheetHeader type={step} />
      <BottomSheetTypeComponent type={step} onAdded={finish} />
    </BottomSheetLBGeneral>
  );
}

function BottomSheetTypeComponent({ type, onAdded }: { type: EnumMomentBottomSheetType; onAdded: () => void }) {
  const StepView = views[type];
  return <StepView onAdded={onAdded} />;
}
