/*
 * Shows a web page inside the app and turns its messages into navigation. The address is worked
 * out once, when the module loads. Each message goes through selectedLineupOf, and one that yields
 * a lineup opens the lineup screen and is logged.
 */
import { StyleSheet, useWindowDimensions } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { EnumScreenNames } from "@/config/screenNames";
import { selectedLineupOf } from "@/features/search/lineups/selectedLineupOf";
import { WebPage } from "@/features/webView/WebPage";
import { getUrlPath } from "@/navigation/links/linkText";
import { VESK_LINEUP } from "@/navigation/links/webPages";
import type { PageMessage } from "@/platform/webView/types";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { adjustDeepLinkPrefix, convertDeepLinkType } from "@/ui/format/link";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

/**
 * The calls run from the inside out: prefix, link type, then the address. The fallback keeps the
 * type a string when getUrlPath finds none.
 */
const pageUrl = getUrlPath(convertDeepLinkType(adjustDeepLinkPrefix(VESK_LINEUP))) ?? "";

/** A web page with all categories and lineups. A lineup that is selected there opens in the app. */
export function ScreenLineUpSearch() {
  const { width } = useWindowDimensions();
  const navigate = useTypeCastedNavigate();
  const logEvent = useLogEvent();

  function onMessage(message: PageMessage) {
    const lineup = selectedLineupOf(message);
    // Messages from other pages, invalid JSON and messages without a lineUpData object all end
    // here.
    if (!lineup) return;
    navigate(EnumScreenNames.ScreenLineup, { previousScreen: EnumScreenNames.SearchScreen, lineup });
    // The lineup's name is optional, so product_group can be undefined.
    logEvent({
      event_id: EnumBrazeEventIds.TapLineUpThumbnail,
      screen: EnumAmplitudeReferral.LineUpSearch,
      product_group: lineup.name,
    });
  }

  // The script gives the page the window width of the app. For a width of 390 it reads
  // "window.screenWidth = 390; true;".
  return (
    <VeskRootView>
      <HeaderCommon title="카테고리" borderNone />
      <WebPage
        address={pageUrl}
        style={styles.page}
        loading={<Spinner />}
        scriptOnLoad={`window.screenWidth = ${width}; true;`}
        onMessage={onMessage}
      />
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
