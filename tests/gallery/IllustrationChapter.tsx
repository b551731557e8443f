import type { ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import * as illustrations from "@/assets/images/illustrations";
import { doNothing } from "@/state/doNothing";
import { NextPageFooter } from "@/ui/list/NextPageFooter";
import { InitialMark } from "@/ui/picture/InitialMark";

export function IllustrationChapter() {
  return (
    <View style={styles.page}>
      {Object.entries<ComponentType>(illustrations).map(([name, Illustration]) => (
        <View key={name} style={styles.cell}>
          <Illustration />
          <Text>{name}</Text>
        </View>
      ))}
      <InitialMark name="신한" color="#0046FF" />
      <InitialMark name="카카오" color="#C09752" isRound />
      <NextPageFooter isLoadingMore hasNextPageFailed={false} loadMore={doNothing} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: "row", flexWrap: "wrap", gap: 8, padding: 8 },
  cell: { width: 108, alignItems: "center" },
});
