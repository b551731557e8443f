import { useReactiveVar } from "@apollo/client/react";
import { type RefObject, useEffect, useRef, useState } from "react";
import { StyleSheet, type TextInput, View } from "react-native";
import { useCouponCode } from "@/features/coupons/box/useCouponCode";
import { hideKeyboard } from "@/platform/keyboard";
import { screenHeight } from "@/tokens/screenSize";
import { keyboardHeightVar } from "@/ui/keyboard/keyboard";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";
import { CodeForm } from "@/ui/overlay/sheet/CodeForm";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";

/** The field gets the focus after the animation, because the browser would scroll to a field below the window. */
const ANIMATION_MS = 500;

interface CouponCodeBottomSheetProps {
  bottomSheetRef: RefObject<SheetHandle | null>;
  /** The initial code when the sheet opens for the first time. */
  couponCode: string;
}

export function CouponCodeBottomSheet({ bottomSheetRef, couponCode }: CouponCodeBottomSheetProps) {
  const [shownCode, setShownCode] = useState<string>();

  function close() {
    hideKeyboard();
    bottomSheetRef.current?.dismiss();
  }

  return (
    <BaseContentBottomSheet
      bottomSheetRef={bottomSheetRef}
      maxDynamicContentSize={screenHeight}
      customBodyContainerStyle={styles.body}
      ContentComponent={
        <CouponCodeForm
          initialCode={couponCode === shownCode ? "" : couponCode}
          onCodeShown={setShownCode}
          onClose={close}
        />
      }
    />
  );
}

interface CouponCodeFormProps {
  initialCode: string;
  onCodeShown: (code: string) => void;
  onClose: () => void;
}

function CouponCodeForm({ initialCode, onCodeShown, onClose }: CouponCodeFormProps) {
  const { codeText, codeError, canSubmit, change, submit } = useCouponCode(initialCode, onClose);
  const keyboardHeight = useReactiveVar(keyboardHeightVar) ?? 0;
  const field = useRef<TextInput>(null);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), ANIMATION_MS);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (initialCode) onCodeShown(initialCode);
  }, [initialCode, onCodeShown]);

  return (
    <View style={{ paddingBottom: keyboardHeight }}>
      <CodeForm
        ref={field}
        autoCapitalize="characters"
        title="쿠폰 등록"
        subTitle="쿠폰 등록 코드를 입력해주세요."
        placeholder="예시) VESK123"
        code={codeText}
        message={codeError}
        submitLabel="등록"
        canSubmit={canSubmit}
        buttonsHeight={56}
        onChange={change}
        onSubmit={submit}
        onCancel={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 0 } });
