import { ClosingHeader } from "@/ui/header/ClosingHeader";

export function PageSheetHeader({ title, onClose }: { title: string; onClose: () => void }) {
  return <ClosingHeader title={title} onClose={onClose} />;
}
