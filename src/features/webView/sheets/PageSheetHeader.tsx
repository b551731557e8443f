import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { HeaderCommon } from "@/ui/header/HeaderCommon";

export function PageSheetHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <HeaderCommon
      title={title}
      backIconNone
      borderNone
      rightIcon={<BtnTopbarCloseBlack />}
      rightLabel="닫기"
      rightAction={onClose}
    />
  );
}
