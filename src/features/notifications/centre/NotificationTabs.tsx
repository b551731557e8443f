import { StyleSheet, Text, View } from "react-native";
import { type CentreTab, centreTabs, handleTabNotiVarChangeType } from "@/features/notifications/centre/tabs";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

const labels: Record<CentreTab, string> = { Activity: "활동 알림", Keyword: "관심 키워드 알림" };

export function NotificationTabs({ shown, hasUnread }: { shown: CentreTab; hasUnread: (tab: CentreTab) => boolean }) {
  return (
    <View role="tablist" style={styles.bar}>
      {centreTabs.map((tab) => (
        <PressArea
          key={tab}
          role="tab"
          aria-selected={tab === shown}
          label={hasUnread(tab) ? `${labels[tab]}, 새 소식 있음` : labels[tab]}
          reach={{ top: 5, bottom: 5 }}
          style={[styles.tab, tab === shown && styles.shownTab]}
          onPress={() => handleTabNotiVarChangeType(tab)}
        >
          <View>
            <Text style={[styles.label, tab === shown && styles.shownLabel]}>{labels[tab]}</Text>
            {hasUnread(tab) && <View style={styles.dot} />}
          </View>
        </PressArea>
      ))}
    </View>
  );
}

const { gray, red } = colors;

const styles = StyleSheet.create({
  bar: { height: 48, flexDirection: "row", borderBottomWidth: 1, borderBottomColor: gray.gray300 },
  tab: { flex: 1, alignItems: "center", justifyContent: "center", borderBottomWidth: 2, borderColor: "transparent" },
  shownTab: { borderColor: gray.gray900 },
  label: { ...fonts.body.b15, color: gray.gray500 },
  shownLabel: { color: gray.gray900 },
  dot: { position: "absolute", top: -8, right: -8, width: 8, height: 8, borderRadius: 4, backgroundColor: red.red600 },
});
