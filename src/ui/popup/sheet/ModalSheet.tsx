import type { BottomSheetMethods } from "@gorhom/bottom-sheet/lib/typescript/types";
import {
  type ComponentType,
  type Ref,
  type RefObject,
  useCallback,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { OnDemand } from "@/ui/popup/layer/OnDemand";
import { InFront } from "@/ui/popup/sheet/InFront";

/** Through this a screen opens and closes a sheet that it mounts. */
export interface SheetHandle {
  present(): void;
  close(): void;
  dismiss(): void;
}

/** What the sheet's own code is handed beside the caller's properties. */
export interface PresentedSheet {
  sheet: RefObject<BottomSheetMethods | null>;
  dismiss: () => void;
  onGone: () => void;
}

interface ModalSheetProps<Given extends object> {
  bottomSheetRef: Ref<SheetHandle>;
  load: () => Promise<ComponentType<Given & PresentedSheet>>;
  given: Given;
}

/** A sheet that exists, and whose code is loaded, only once it is presented. */
export function ModalSheet<Given extends object>({ bottomSheetRef, load, given }: ModalSheetProps<Given>) {
  const [isPresented, setIsPresented] = useState(false);
  const sheet = useRef<BottomSheetMethods>(null);
  const onGone = useCallback(() => setIsPresented(false), []);

  const dismiss = useCallback(() => {
    if (sheet.current) sheet.current.close();
    else onGone();
  }, [onGone]);

  const present = useCallback(() => {
    setIsPresented(true);
    // One that is just closing comes back.
    sheet.current?.snapToIndex(0);
  }, []);

  useImperativeHandle(bottomSheetRef, () => ({ present, close: dismiss, dismiss }), [present, dismiss]);

  if (!isPresented) return null;
  return (
    <InFront>
      <OnDemand load={load} abandon={onGone} given={{ ...given, sheet, dismiss, onGone }} />
    </InFront>
  );
}
