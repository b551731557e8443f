import { useAtomValue, useSetAtom } from "jotai";
import { useCallback, useEffect, useState } from "react";
import { BottomSheetPopUpRef, closeBottomSheetPopupAtom } from "@/features/greetings/promotion/atoms";
import { hiddenUntil } from "@/features/greetings/promotion/hiddenUntil";
import { useVisibleBanners } from "@/features/greetings/promotion/useVisibleBanners";
import { useIsOverlayOpen } from "@/ui/popup/closeTopOverlay";
import { LayerOnDemand } from "@/ui/popup/layer/LayerOnDemand";
import { useClosedByLinks } from "@/ui/popup/openInSight";
import { useServiceErrorNotice } from "@/ui/popup/useServiceErrorNotice";

const loadSheet = () => import("@/features/greetings/promotion/PromotionSheet").then((module) => module.PromotionSheet);

/** The operator's banners, which greet the user over the whole app once in a run. */
export function BottomSheetPopup() {
  const banners = useVisibleBanners();
  const isServiceDown = useServiceErrorNotice();
  const [hasFollowedLink, setHasFollowedLink] = useState(false);
  // Also before the banners have arrived: the sheet would otherwise cover the page that a notification has opened.
  useClosedByLinks(useCallback(() => setHasFollowedLink(true), []));
  return banners.length > 0 && !isServiceDown && !hasFollowedLink ? <Greeting banners={banners} /> : null;
}

function Greeting({ banners }: { banners: ReturnType<typeof useVisibleBanners> }) {
  const closedAt = useAtomValue(closeBottomSheetPopupAtom);
  const [isClosed, setIsClosed] = useState(() => Date.now() < hiddenUntil(closedAt));
  const [isLeaving, setIsLeaving] = useState(false);
  const isCovered = useIsOverlayOpen();
  const shareSheet = useSetAtom(BottomSheetPopUpRef);
  const onLeave = useCallback(() => setIsLeaving(true), []);
  const onGone = useCallback(() => setIsClosed(true), []);

  useEffect(() => shareSheet({ current: { close: onGone } }), [shareSheet, onGone]);
  // Covered on its way out, as by the sign-in that its link asks for, it never tells of its end.
  if (isLeaving && isCovered && !isClosed) setIsClosed(true);

  // One thing at a time: what the person asked for, or is asked, comes before a greeting.
  if (isClosed || isCovered) return null;
  return <LayerOnDemand load={loadSheet} abandon={onGone} given={{ banners, onLeave, onGone }} />;
}
