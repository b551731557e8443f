import { useState } from "react";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { useCheckBanState } from "@/features/chat/banState";
import { useBanAndReport } from "@/features/chat/useBanAndReport";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { userVar } from "@/state/user/session";
import { bottomModalVar } from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";

/** The menu of a seller's page: reports the seller, or unblocks them. */
export function ModalButtonListReport({ closeThen }: BottomModalProps) {
  const [{ option: targetId, onClick }] = useState(() => bottomModalVar());
  const { isUserBan } = useCheckBanState(targetId);
  const { onUnbanUser } = useBanAndReport(targetId, EnumAmplitudeReferral.SellerPage);

  function report() {
    if (typeof onClick === "function") whenSignedIn(onClick);
  }

  const unblock = () => userVar()?.id && onUnbanUser();

  return (
    <BottomSheetCTAList>
      {isUserBan ? (
        <BottomSheetCTA btnName="차단 해제하기" onPress={closeThen(unblock)} />
      ) : (
        <BottomSheetCTA btnName="신고 및 차단하기" onPress={closeThen(report)} />
      )}
    </BottomSheetCTAList>
  );
}
