import { PopUpContent, PopUpDoubleTrigger, PopUpSubTitle, PopUpTitle } from "@/ui/overlay/portal/blocks";
import { PopUpPortal } from "@/ui/overlay/portal/PopUpPortal";
import { useTapGuard } from "@/ui/timing/useTapGuard";

interface PopUpMomentCommonModalProps {
  open: boolean;
  setter: (open: boolean) => void;
  title?: string;
  subTitle?: string;
  okText: string;
  cancelText: string;
  action: () => void;
}

/** Asks for confirmation before written content is discarded. */
export function PopUpMomentCommonModal(props: PopUpMomentCommonModalProps) {
  const { open, setter, title, subTitle, okText, cancelText, action } = props;
  const guard = useTapGuard();

  return (
    <PopUpPortal open={open} setter={setter}>
      <PopUpContent>
        {title ? <PopUpTitle>{title}</PopUpTitle> : null}
        {subTitle ? <PopUpSubTitle>{subTitle}</PopUpSubTitle> : null}
        <PopUpDoubleTrigger
          setter={setter}
          cancelCustomText={cancelText}
          customText={okText}
          onPress={() => guard(action)}
        />
      </PopUpContent>
    </PopUpPortal>
  );
}
