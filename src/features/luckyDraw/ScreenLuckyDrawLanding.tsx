import { useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { LuckDrawCalender } from "@/features/luckyDraw/calendar/LuckDrawCalender";
import { LuckyDraw } from "@/features/luckyDraw/campaign/LuckyDraw";
import { handleLuckyTabVarChangeType, luckyTabMenuVar } from "@/features/luckyDraw/luckyTab";
import { useRouteParam } from "@/routes/useRouteParam";
import { VeskRootView } from "@/ui/layout/VeskRootView";

export function ScreenLuckyDrawLanding() {
  const { luckDrawId = "", afterLogin = false } = useRouteParam("ScreenLuckyDrawLanding")?.params ?? {};
  const { luckyTabMenuType } = useReactiveVar(luckyTabMenuVar);
  useEffect(() => () => handleLuckyTabVarChangeType("Proceeding"), []);

  return (
    <VeskRootView>
      <View style={styles.page}>
        {luckyTabMenuType === "Proceeding" ? (
          <LuckyDraw luckyDrawId={luckDrawId} afterLogin={afterLogin} />
        ) : (
          <LuckDrawCalender />
        )}
      </View>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
