import type { PropsWithChildren } from "react";
import { useNavigation } from "@react-navigation/native";
import { useReactiveVar } from "@apollo/client/react";
import { userVar } from "@/state/person/session";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { onSignOut } from "@/session/signOut";
import { goToHome } from "@/routes/linkNavigator";
import { linkNavigator } from "@/routes/linkNavigator";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Fragment } from "react";
import { View } from "react-native";
import { Text } from "react-native";
import { HeaderShortcuts } from "@/features/notifications/HeaderShortcuts";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { StyleSheet } from "react-native";
import { fonts } from "@/tokens/fonts";
import { colors } from "@/tokens/colors";

/** The frame of a tab that belongs to whoever is signed in. What it holds goes with their session. */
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
      <Text role="heading" style={styles.title}>{title}</Text>
      <HeaderShortcuts screen={EnumAmplitudeReferral.MyMain} lineupScreen={EnumAmplitudeReferral.LineUpMain} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 56, flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingHorizontal: 20 },
  title: { ...fonts.title.b20, color: colors.gray.gray900 },
});
