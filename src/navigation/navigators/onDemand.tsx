import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { OnDemand } from "@/ui/onDemand/OnDemand";
import { waitForNetwork } from "@/ui/onDemand/recoveries";

/** A screen that arrives when it is first opened; until then the page is plain white for a moment. */
export function onDemand(load: () => Promise<ComponentType>): ComponentType {
  return function ScreenOnDemand() {
    return <OnDemand load={load} given={{}} placeholder={<View style={styles.blank} />} recover={waitForNetwork} />;
  };
}

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: "#fff" } });
