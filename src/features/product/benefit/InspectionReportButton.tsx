import { useAtomValue } from "jotai";
import { StyleSheet, Text } from "react-native";
import type { ItemDto } from "@/api/protocol/records/item";
import { BtnArrowMoreBlack } from "@/assets/icons/arrows";
import { slideUrl } from "@/features/product/pictures/galleryFrom";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/** Opens the inspection report. Hidden unless the remote settings contain a button text. */
export function InspectionReportButton({ item }: { item: ItemDto }) {
  const { inspectionReportButton } = useAtomValue(serverlessServiceControllerAtom);
  const { routeDeepLink } = useDeepLinkHandle();
  const [picture] = item.images;
  if (!inspectionReportButton?.buttonText) return null;

  const { buttonText, deepLink } = inspectionReportButton;
  return (
    <PressArea style={styles.button} onPress={() => deepLink && routeDeepLink(`${deepLink}/${item.id}`)}>
      <ServerImage source={picture && slideUrl(picture)} contentFit="cover" style={styles.picture} />
      <Text numberOfLines={1} style={styles.text}>
        {buttonText}
      </Text>
      <BtnArrowMoreBlack width={20} />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 64,
    marginHorizontal: 20,
    marginBottom: 20,
    paddingHorizontal: 12,
    flexDirection: "row",
    alignItems: "center",
    borderRadius: 2,
    backgroundColor: colors.gray.gray200,
  },
  picture: { width: 40, height: 40, borderRadius: 2, backgroundColor: colors.white },
  text: { ...fonts.label.semiBold15, flex: 1, paddingHorizontal: 12, color: colors.gray.gray900 },
});
