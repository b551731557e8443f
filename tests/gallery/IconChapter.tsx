import type { ComponentType } from "react";
import { StyleSheet, Text, View } from "react-native";
import * as arrows from "@/assets/icons/arrows";
import * as checks from "@/assets/icons/checks";
import * as community from "@/assets/icons/community";
import type { IconProps } from "@/assets/icons/createIcon";
import * as header from "@/assets/icons/header";
import * as notices from "@/assets/icons/notices";
import * as photo from "@/assets/icons/photo";
import * as search from "@/assets/icons/search";
import * as seller from "@/assets/icons/seller";
import * as sheet from "@/assets/icons/sheet";
import * as tabBar from "@/assets/icons/tabBar";
import * as things from "@/assets/icons/things";

const groups = { tabBar, header, arrows, checks, notices, search, sheet, seller, community, photo, things };

export function IconChapter() {
  return Object.entries(groups).map(([group, icons]) => (
    <View key={group} style={styles.group}>
      {Object.entries<ComponentType<IconProps>>(icons).map(([name, Icon]) => (
        <View key={name} style={[styles.cell, /White|PhotoMore/.test(name) && styles.dark]}>
          <Icon />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  group: { flexDirection: "row", flexWrap: "wrap", borderBottomWidth: 1, borderColor: "#ccc" },
  cell: { width: 60, height: 62, alignItems: "center", justifyContent: "center", padding: 2, overflow: "hidden" },
  dark: { backgroundColor: "#888" },
  name: { fontSize: 7, lineHeight: 8, marginTop: 4, textAlign: "center", width: 56 },
});
