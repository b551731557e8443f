import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { screenFor } from "@/navigation/navigators/screens";
import type { RegisteredRoute } from "@/navigation/navigators/stackScreens";
import { colors } from "@/tokens/colors";
import { Contained } from "@/ui/failure/Contained";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { waitForNetwork } from "@/ui/onDemand/recoveries";

/** The screen of a route. One that throws, or whose code does not come, leaves the app standing and a way on. */
export function RouteScreen({ route }: { route: { name: RegisteredRoute } }) {
  const Screen = screenFor(route.name);
  return (
    <Contained fallback={(retry) => <ScreenFailed retry={retry} />}>
      {"load" in Screen ? (
        <OnDemand load={Screen.load} given={{}} placeholder={<View style={styles.page} />} recover={waitForNetwork} />
      ) : (
        <Screen />
      )}
    </Contained>
  );
}

function ScreenFailed({ retry }: { retry: () => void }) {
  const navigation = useNavigation();
  return (
    <FailureNotice
      message="화면을 불러오지 못했습니다."
      onRetry={retry}
      onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
