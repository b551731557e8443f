import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Banner } from "@/features/myPage/shopping/Banner";
import { CardVeskPoint } from "@/features/myPage/shopping/CardVeskPoint";
import { ContentUserItemList } from "@/features/myPage/shopping/ContentUserItemList";
import { TabMenuUserCategory } from "@/features/myPage/shopping/TabMenuUserCategory";
import { Sections } from "@/ui/failure/Sections";

export const ContentUser = memo(function ContentUser({ refreshing }: { refreshing: boolean }) {
  return (
    <View style={styles.tab}>
      <Sections subject={refreshing}>
        <TabMenuUserCategory refreshing={refreshing} />
        <CardVeskPoint refreshing={refreshing} />
        <Banner refreshing={refreshing} />
        <ContentUserItemList refreshing={refreshing} />
      </Sections>
    </View>
  );
});

const styles = StyleSheet.create({ tab: { paddingTop: 8, paddingBottom: 16 } });
