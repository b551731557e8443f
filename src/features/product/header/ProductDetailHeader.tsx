import { useNavigation } from "@react-navigation/native";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import type { SellingGetItemDetailResult_Item } from "@/api/protocol/selling";
import {
  BtnHeaderBackBlack,
  BtnHeaderCloseBlack,
  BtnHeaderOptionBlack,
  BtnHeaderShareBlack,
} from "@/assets/icons/header";
import { appConfig } from "@/config/appConfig";
import { EnumScreenNames, type ScreenName } from "@/config/screenNames";
import { useHeaderButtons } from "@/features/product/header/useHeaderButtons";
import { shareText } from "@/platform/share";
import { goBackOrHome } from "@/routes/linkNavigator";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { clearFilter } from "@/state/slices/filter";
import { store } from "@/state/store";
import { colors } from "@/tokens/colors";
import { PressArea } from "@/ui/press/PressArea";

interface ProductDetailHeaderProps {
  sellingGetItemDetail: SellingGetItemDetailResult_Item;
  previousScreen?: ScreenName;
}

export const ProductDetailHeader = memo(function ProductDetailHeader(props: ProductDetailHeaderProps) {
  const { item } = props.sellingGetItemDetail;
  const { canShare, openMenu } = useHeaderButtons(item);

  return (
    <View style={styles.bar}>
      {props.previousScreen === EnumScreenNames.ScreenItemDraft ? <CloseButton /> : <BackButton />}
      <View style={styles.right}>
        {canShare && <ShareButton itemId={item?.id ?? ""} />}
        {openMenu && (
          <PressArea label="더보기" style={styles.button} onPress={openMenu}>
            <BtnHeaderOptionBlack />
          </PressArea>
        )}
      </View>
    </View>
  );
});

function BackButton() {
  const navigation = useNavigation();

  return (
    <PressArea kind="back" label="뒤로 가기" style={styles.button} onPress={() => goBackOrHome(navigation)}>
      <BtnHeaderBackBlack />
    </PressArea>
  );
}

function useResetSearchFilter() {
  return () => store.dispatch(clearFilter({ filterType: "search" }));
}

/** Shown after the user has listed an item. Opens the search with all items. */
function CloseButton() {
  const navigate = useTypeCastedNavigate();
  const resetSearchFilter = useResetSearchFilter();

  function close() {
    resetSearchFilter();
    navigate(EnumScreenNames.StackSearch, { screen: EnumScreenNames.SearchScreen });
  }

  return (
    <PressArea label="닫기" style={styles.button} onPress={close}>
      <BtnHeaderCloseBlack />
    </PressArea>
  );
}

function ShareButton({ itemId }: { itemId: string }) {
  const logEvent = useLogEvent();

  function share() {
    logEvent({ event_id: EnumBrazeEventIds.TapShareItem, screen: EnumAmplitudeReferral.ItemPage, item_id: itemId });
    shareText({ title: "", message: `${appConfig.SHARE_ROOT_URL}${itemId}` }).catch(sendErrorExceptApollo);
  }

  return (
    <PressArea label="공유하기" style={styles.button} onPress={share}>
      <BtnHeaderShareBlack />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 55,
    paddingHorizontal: 8,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    backgroundColor: colors.white,
  },
  right: { flexDirection: "row" },
  button: { width: 40, height: 44, alignItems: "center", justifyContent: "center" },
});
