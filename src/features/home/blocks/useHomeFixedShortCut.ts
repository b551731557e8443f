import { useCallback } from "react";
import { EnumAppsFlyerEventIds } from "@/analytics/attributionEvents";
import { EnumBrazeEventIds } from "@/analytics/events";
import { handleUpdateEnterSpot } from "@/analytics/homeEnterSpot";
import { useAppsFlyerLogEvent } from "@/analytics/useAppsFlyerLogEvent";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { Banner } from "@/features/home/blocks/HomeBannerSlider";
import { useBlockLink } from "@/features/home/blocks/useBlockLink";

interface PressedShortcut {
  shortCut: Banner;
  blockId?: string;
  deckName?: string;
  /** Starts at 0, like `shortcutIndex`. */
  blockIndex?: number;
  shortcutIndex: number;
}

export function useHomeFixedShortCut() {
  const openLink = useBlockLink();
  const logEvent = useLogEvent();
  const logAppsFlyerEvent = useAppsFlyerLogEvent();

  const onPressShortCut = useCallback(
    ({ shortCut, blockId, deckName, blockIndex = 0, shortcutIndex }: PressedShortcut) => {
      const { id, link, nameTag, titles } = shortCut;
      const log = () => {
        logEvent({ event_id: EnumBrazeEventIds.TapHomeShortcut, name: id, campaign_id: id, app_tab: nameTag, blockId });
        logAppsFlyerEvent(EnumAppsFlyerEventIds.TapHomeShorcut, {
          tab: deckName,
          block_index: blockIndex + 1,
          shortcut_index: shortcutIndex + 1,
          shortcut_id: id,
          shortcut_name: titles.join(","),
        });
        handleUpdateEnterSpot("SHORTCUT", nameTag);
      };
      return openLink({ link, log });
    },
    [openLink, logEvent, logAppsFlyerEvent],
  );
  return { onPressShortCut };
}
