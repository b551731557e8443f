import type { ResultOf } from "gql.tada";
import { useEffect } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import graphqlClient from "@/api/graphql/client";
import { USER_LIST_FRONT_POPUP_BANNERS } from "@/api/graphql/documents/popupBanner";
import { useOpenPermitNotifyPopup } from "@/features/greetings/oneTime/useOpenPermitNotifyPopup";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";
import { handleModalVarPop } from "@/ui/popup/confirmPopup";

type FrontBanners = NonNullable<ResultOf<typeof USER_LIST_FRONT_POPUP_BANNERS>["userListFrontPopUpBanners"]>;

const { BackOffUntilAt, PopupFrontData, popupFrontExpiredTime, popupFrontOneTimePopup } = VeskStorageIds;

const isOver = (key: VeskStorageIds) => Date.now() >= (VeskStorage.getNumber(key) ?? 0);

/** What the server greets with now. It is kept until the server may be asked again. */
async function fetchFrontPopup(former?: FrontBanners) {
  const { data } = await graphqlClient.query({ query: USER_LIST_FRONT_POPUP_BANNERS });
  const answer = data?.userListFrontPopUpBanners;
  const [banner] = answer?.banners ?? [];
  if (!answer || !banner) return undefined;

  const formerImage = former?.banners[0]?.imageUrl;
  // Whoever closed the former banner for good has not seen this one.
  if (formerImage && formerImage !== banner.imageUrl) VeskStorage.delete(popupFrontOneTimePopup);
  VeskStorage.set(BackOffUntilAt, answer.backOffUntilAt ?? 0);
  VeskStorage.set(PopupFrontData, JSON.stringify(answer));
  return answer;
}

interface Offers {
  openFrontPopup: (banners: FrontBanners) => void;
  offerNotifications: () => void;
}

/** Greets with the operator's banner. Where there is none, or it has been closed for good, notifications are offered. */
export async function checkFrontPopup(offers: Offers) {
  const kept = readStoredRecord<FrontBanners>(PopupFrontData);
  const mayAsk = isOver(BackOffUntilAt);
  const banners = mayAsk ? await fetchFrontPopup(kept).catch(() => undefined) : kept;

  if (!banners) {
    VeskStorage.delete(PopupFrontData);
    if (mayAsk) offers.offerNotifications();
    return;
  }
  if (isOver(popupFrontExpiredTime)) showFrontPopup(banners, offers);
}

function showFrontPopup(banners: FrontBanners, { openFrontPopup, offerNotifications }: Offers) {
  const closedForGood = VeskStorage.getBoolean(popupFrontOneTimePopup);
  const isShownOnce = banners.hideDurationMinutes === 0;
  if (!isShownOnce) VeskStorage.delete(popupFrontOneTimePopup);
  if (!isShownOnce || !closedForGood) openFrontPopup(banners);
  if (closedForGood !== undefined) offerNotifications();
}

/** Once a start: the operator's banner over the whole app, and the offer to turn on notifications. */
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
