import { BtnHeaderCloseBlack } from "@/assets/icons/header";
import { HeaderCommon } from "@/ui/header/HeaderCommon";

/** The bar of what lies over the screens: a cross at the right, and no way back. */
export function ClosingHeader({ title, onClose }: { title?: string; onClose: () => void }) {
  return (
    <HeaderCommon
      title={title}
      backIconNone
      borderNone
      rightIcon={<BtnHeaderCloseBlack />}
      rightLabel="닫기"
      rightAction={onClose}
    />
  );
}
