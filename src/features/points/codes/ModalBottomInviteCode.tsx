import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useInviteCode } from "@/features/points/codes/useInviteCode";
import { useKeyboardOverlap } from "@/ui/keyboard/useKeyboardOverlap";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useSheetBottomPadding } from "@/ui/overlay/screenSheet/useSheetBottomPadding";
import { CodeForm } from "@/ui/overlay/sheet/CodeForm";
import { AutoHeightSheet } from "@/ui/overlay/sheet/frames";

/** Lets the user enter an invite code or a promotion code to get points. */
export function ModalBottomInviteCode({ close }: BottomModalProps) {
  const { texts, field, code, message, change, submit, cancel } = useInviteCode(close);
  const paddingBottom = useKeyboardOverlap(useSheetBottomPadding() - useSafeAreaInsets().top);

  return (
    <AutoHeightSheet>
      <View style={{ paddingBottom }}>
        <CodeForm
          ref={field}
          autoFocus
          title={texts?.headerTitleText ?? ""}
          subTitle={texts?.inputTitleText}
          placeholder={texts?.placeholderText}
          code={code}
          message={message}
          submitLabel="확인"
          canSubmit={code !== ""}
          onChange={change}
          onSubmit={submit}
          onCancel={cancel}
        />
      </View>
    </AutoHeightSheet>
  );
}
