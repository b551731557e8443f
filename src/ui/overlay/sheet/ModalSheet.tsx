import { type ComponentType, type Ref, useImperativeHandle, useState } from "react";
import { identityKey } from "@/ui/overlay/layer/identityKey";
import { LayerOnDemand } from "@/ui/overlay/layer/LayerOnDemand";
import { AboveScreens } from "@/ui/overlay/sheet/AboveScreens";
import { createSheetHandle, type PresentedSheet, type SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

interface ModalSheetProps<Props extends object> {
  bottomSheetRef: Ref<SheetHandle>;
  load: () => Promise<ComponentType<Props & PresentedSheet>>;
  contentProps: Props;
}

/** Loads and mounts a sheet when it opens. */
export function ModalSheet<Props extends object>({ bottomSheetRef, load, contentProps }: ModalSheetProps<Props>) {
  const [presented, setPresented] = useState<PresentedSheet>();
  const [handle] = useState(() => createSheetHandle(setPresented));
  useImperativeHandle(bottomSheetRef, () => handle, [handle]);

  if (!presented) return null;
  return (
    <AboveScreens>
      <LayerOnDemand
        key={identityKey(presented)}
        load={load}
        onError={presented.onClosed}
        contentProps={{ ...contentProps, ...presented }}
      />
    </AboveScreens>
  );
}
