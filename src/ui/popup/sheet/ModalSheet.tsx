import { type ComponentType, type Ref, useImperativeHandle, useState } from "react";
import { identityKey } from "@/ui/popup/layer/identityKey";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";
import { useClosedByLinks } from "@/ui/popup/openInSight";
import { InFront } from "@/ui/popup/sheet/InFront";
import { createSheetHandle, type PresentedSheet, type SheetHandle } from "@/ui/popup/sheet/sheetHandle";

interface ModalSheetProps<Given extends object> {
  bottomSheetRef: Ref<SheetHandle>;
  load: () => Promise<ComponentType<Given & PresentedSheet>>;
  given: Given;
}

/** A sheet that exists, and whose code is loaded, only once it is presented. */
export function ModalSheet<Given extends object>({ bottomSheetRef, load, given }: ModalSheetProps<Given>) {
  const [presented, setPresented] = useState<PresentedSheet>();
  const [handle] = useState(() => createSheetHandle(setPresented));
  useImperativeHandle(bottomSheetRef, () => handle, [handle]);
  useClosedByLinks(presented?.dismiss);

  if (!presented) return null;
  return (
    <InFront>
      <LayerOnDemand
        key={identityKey(presented)}
        load={load}
        abandon={presented.onGone}
        given={{ ...given, ...presented }}
      />
    </InFront>
  );
}
