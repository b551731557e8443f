import { BtnHeaderCloseBlack } from "@/assets/icons/header";
import { HeaderCommon } from "@/ui/header/HeaderCommon";

/** The header of an overlay: a close button on the right and no back button. */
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
