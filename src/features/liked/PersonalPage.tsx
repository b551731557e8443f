import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import type { PropsWithChildren } from "react";
import { Fragment, useCallback } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { HeaderShortcuts } from "@/features/notifications/HeaderShortcuts";
import { goToHome, linkNavigator } from "@/routes/linkNavigator";
import { onSignOut } from "@/session/signOut";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** The layout of a tab that requires sign-in. Its content is removed on sign-out. */
export function PersonalPage({ title, children }: PropsWithChildren<{ title: string }>) {
  const navigation = useNavigation();
  const userId = useReactiveVar(userVar)?.id;

  useFocusEffect(useCallback(() => onSignOut(() => goToHome(linkNavigator(navigation))), [navigation]));

  return (
    <VeskRootView>
      <InputSearch title={title} />
      {userId ? <Fragment key={userId}>{children}</Fragment> : null}
    </VeskRootView>
  );
}

function InputSearch({ title }: { title: string }) {
  return (
    <View style={styles.header}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <HeaderShortcuts
        screen={EnumAmplitudeReferral.MyMain}
        lineupEvent={{ event_id: EnumBrazeEventIds.TapSearchBar, screen: EnumAmplitudeReferral.LineUpMain }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  },
  title: { ...fonts.title.b20, color: colors.gray.gray900 },
});
