import { useReactiveVar } from "@apollo/client/react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { logEvent } from "@/analytics/logEvent";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { sendAppReview } from "@/features/appReview/appReview";
import { askForReview, canAskForReview } from "@/platform/appReview";
import { bottomModalVar } from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** The sheet has closed after this time. */
const FEEDBACK_DELAY_MS = 500;

const events = { GOOD: EnumBrazeEventIds.tap_app_review_good, UNKNOWN: EnumBrazeEventIds.tap_app_review_later };

async function openStoreReview() {
  try {
    if (await canAskForReview()) await askForReview();
  } catch (error) {
    trackErrorBase({ error });
  }
}

export function useStarReview(close: BottomModalProps["close"]) {
  const { option, onClick } = useReactiveVar(bottomModalVar);

  const [answer] = useSendOnce(async (response: keyof typeof events) => {
    const saved = await sendAppReview(response);
    if (saved) void logEvent({ event_id: events[response] });
    close()();
    if (saved?.responseType === "GOOD") await openStoreReview();
  });

  return {
    option,
    openSystemReviewPopup: () => answer("GOOD"),
    closeBottomModal: () => answer("UNKNOWN"),
    openReportPopup() {
      close()();
      if (typeof onClick === "function") setTimeout(onClick, FEEDBACK_DELAY_MS);
    },
  };
}
