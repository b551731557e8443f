import type { ResultOf } from "gql.tada";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_FRONT_POPUP_BANNERS } from "@/api/graphql/documents/popupBanner";
import { useOpenPermitNotifyPopup } from "@/features/startupPopups/oneTime/useOpenPermitNotifyPopup";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { handleModalVarPop } from "@/ui/overlay/confirmPopup/confirmPopup";

type FrontBanners = NonNullable<ResultOf<typeof USER_LIST_FRONT_POPUP_BANNERS>["userListFrontPopUpBanners"]>;

const { BackOffUntilAt, PopupFrontData, popupFrontExpiredTime, popupFrontOneTimePopup } = VeskStorageIds;

const hasPassed = (key: VeskStorageIds) => Date.now() >= (VeskStorage.getNumber(key) ?? 0);

/** Fetches the current banners, and stores them until the server allows the next request. */
async function fetchFrontPopup(previous?: FrontBanners) {
  const { data } = await graphqlClient.query({ query: USER_LIST_FRONT_POPUP_BANNERS });
  const answer = data?.userListFrontPopUpBanners;
  const [banner] = answer?.banners ?? [];
  if (!answer || !banner) return undefined;

  const previousImage = previous?.banners[0]?.imageUrl;
  // Closing the previous banner does not count for a new one.
  if (previousImage && previousImage !== banner.imageUrl) VeskStorage.delete(popupFrontOneTimePopup);
  VeskStorage.set(BackOffUntilAt, answer.backOffUntilAt ?? 0);
  VeskStorage.set(PopupFrontData, JSON.stringify(answer));
  return answer;
}

interface PopupOpeners {
  openFrontPopup: (banners: FrontBanners) => void;
  offerNotifications: () => void;
}

/** Shows the front banner. Offers notifications if there is no banner, or if a one-time banner was closed before. */
export async function checkFrontPopup(openers: PopupOpeners) {
  const stored = readStoredRecord<FrontBanners>(PopupFrontData);
  const mayFetch = hasPassed(BackOffUntilAt);
  const banners = mayFetch ? await fetchFrontPopup(stored).catch(() => undefined) : stored;

  if (!banners) {
    VeskStorage.delete(PopupFrontData);
    if (mayFetch) openers.offerNotifications();
    return;
  }
  if (hasPassed(popupFrontExpiredTime)) showFrontPopup(banners, openers);
}

function showFrontPopup(banners: FrontBanners, { openFrontPopup, offerNotifications }: PopupOpeners) {
  const wasClosed = VeskStorage.getBoolean(popupFrontOneTimePopup);
  const isOneTime = banners.hideDurationMinutes === 0;
  if (!isOneTime) VeskStorage.delete(popupFrontOneTimePopup);
  if (!isOneTime || !wasClosed) openFrontPopup(banners);
  if (wasClosed !== undefined) offerNotifications();
}

/** Checks once after the app's start whether to show the front banner or to offer notifications. */
export function useFrontPopup() {
  const logEvent = useLogEvent();
  const offerNotifications = useOpenPermitNotifyPopup();

  useEffect(() => {
    const openFrontPopup = ({ banners, hideDurationMinutes, hideBtn, closeBtn, isSmallBtn }: FrontBanners) => {
      const [banner] = banners;
      const nameTag = banner?.nameTag || "undefined_banner";
      logEvent({ event_id: EnumBrazeEventIds.view_home_popup, banner: nameTag });
      handleModalVarPop({
        open: true,
        title: "",
        category: "PopupFront",
        imageUrl: banner?.imageUrl,
        deepLink: banner?.deepLink ?? undefined,
        nameTag,
        hideDurationTime: hideDurationMinutes,
        hideBtn: hideBtn ?? undefined,
        closeBtn: closeBtn ?? undefined,
        isSmallBtn: isSmallBtn ?? undefined,
      });
    };
    void checkFrontPopup({ openFrontPopup, offerNotifications });
  }, [logEvent, offerNotifications]);
}
