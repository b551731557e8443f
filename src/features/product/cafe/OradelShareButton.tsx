import { useAtomValue, useSetAtom } from "jotai";
import { useCallback, useMemo } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import { writeOnlyUpdateOradelCafeShareValueAtom } from "@/features/cafe/shareValue";
import { type PostFrame, postHtml, postTitle } from "@/features/product/cafe/cafePost";
import { sharePage } from "@/features/product/cafe/sharePage";
import { WebView } from "@/platform/webView";
import { serverlessOradelCafeShareAtom } from "@/state/remoteSwitches/cafeShare";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";

interface OradelShareButtonProps {
  sellingGetItemDetail: SellingGetItemDetailResult_Item;
}

/** Shares the seller's item as a post in the cafe. The post is also copied, so that the seller can paste it. */
export function OradelShareButton({ sellingGetItemDetail }: OradelShareButtonProps) {
  const { floatingButtonData } = useAtomValue(serverlessOradelCafeShareAtom);
  const frame = usePostFrame();
  const contents = useMemo(() => postHtml(sellingGetItemDetail, frame), [sellingGetItemDetail, frame]);
  const page = useMemo(() => ({ html: sharePage(contents) }), [contents]);
  const setSheetPost = useSetAtom(writeOnlyUpdateOradelCafeShareValueAtom);
  const logEvent = useLogEvent();

  const { item } = sellingGetItemDetail;
  const openSheet = useCallback(() => {
    if (!item) return;
    logEvent({ event_id: EnumBrazeEventIds.TapShareToOradel });
    pushOntoModalStack({ category: EnumSheetViewCategory.OradelCafe });
    setSheetPost({ title: postTitle(item), contents });
  }, [item, contents, setSheetPost, logEvent]);

  if (!contents) return null;
  return (
    <View style={styles.button}>
      <Text numberOfLines={1} style={styles.title}>
        {floatingButtonData?.title}
      </Text>
      <Text numberOfLines={1} style={styles.description}>
        {floatingButtonData?.desc}
      </Text>
      <View style={styles.touched}>
        <WebView source={page} isScrollable={false} isUncached style={styles.page} onMessage={openSheet} />
      </View>
    </View>
  );
}

const pickRandom = (list: readonly string[] = []) => list[Math.floor(Math.random() * list.length)] ?? "";

function usePostFrame(): PostFrame {
  const { copyHtmlData } = useAtomValue(serverlessOradelCafeShareAtom);
  return useMemo(
    () => ({
      headerTitle: copyHtmlData?.headerTitle ?? [],
      headerImage: pickRandom(copyHtmlData?.headerImageUrls),
      headerDesc: copyHtmlData?.headerDesc ?? "",
      footerImage: pickRandom(copyHtmlData?.footerImageUrls),
      footerDesc: copyHtmlData?.footerDesc ?? "",
    }),
    [copyHtmlData],
  );
}

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 52,
    paddingHorizontal: 6,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 2,
    overflow: "hidden",
    backgroundColor: colors.gray.gray900,
  },
  title: { ...fonts.label.semiBold15, color: colors.white },
  description: { ...fonts.bodyText.regular11, color: colors.gray.gray500 },
  touched: StyleSheet.absoluteFill,
  page: { backgroundColor: "transparent" },
});
