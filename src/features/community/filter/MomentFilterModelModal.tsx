import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { CatalogueNotice } from "@/features/community/filter/CatalogueNotice";
import { ModelTiles, RenderItemComponent } from "@/features/community/filter/modelTiles";
import { handlePostSearchFilter, postSearchFilter } from "@/features/community/filter/postSearchFilter";
import { useLogFeedEvent } from "@/features/community/filter/useLogFeedEvent";
import { BrandChanelId, BrandHermesId } from "@/features/community/service/catalogue";
import { type MomentLineup, PcPdLineupsVar } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { ScrollBottomSheetFooter } from "@/ui/overlay/sheet/ScrollBottomSheet";
import { PressArea } from "@/ui/press/PressArea";

const tabs = [
  { id: BrandChanelId, name: "CHANEL" },
  { id: BrandHermesId, name: "HERMÈS" },
];

/** The models of the two brands that have any. Selecting a model also selects its brand and category. */
export function MomentFilterModelModal({ onChosen }: { onChosen: () => void }) {
  const { designerIds, lineupIds } = useReactiveVar(postSearchFilter);
  const [brandId, setBrandId] = useState(designerIds[0] ?? BrandChanelId);
  const allModels = useReactiveVar(PcPdLineupsVar);
  const models = allModels.filter(({ designerId }) => designerId === brandId);
  const log = useLogFeedEvent();

  function choose({ id, name, designerId, categoryIds: categoryId }: MomentLineup) {
    log(EnumBrazeEventIds.TapMomentFilterLineupApply, { designer: designerId, lineup: name });
    if (!id) return;
    handlePostSearchFilter({ lineupIds: [id], categoryIds: categoryId ? [categoryId] : [], designerIds: [brandId] });
    onChosen();
  }

  return (
    <>
      <BottomSheetHeaderGeneral
        title="모델명"
        subTitle="샤넬과 에르메스의 대표 모델만 제공됩니다."
        headerType="small"
        subTilteHeaderType="small"
      />
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ id, name }) => (
          <PressArea
            key={id}
            role="tab"
            aria-selected={id === brandId}
            style={[styles.tab, id === brandId && styles.selectedTab]}
            onPress={() => setBrandId(id)}
          >
            <Text style={styles.brand}>{name}</Text>
          </PressArea>
        ))}
      </View>
      {allModels.length === 0 && <CatalogueNotice />}
      <ScrollView key={brandId}>
        <ModelTiles>
          {models.map((model) => (
            <RenderItemComponent
              key={model.id}
              item={model}
              isActive={lineupIds.includes(model.id)}
              onPress={() => choose(model)}
            />
          ))}
        </ModelTiles>
      </ScrollView>
      <ScrollBottomSheetFooter />
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", borderBottomWidth: 1, borderBottomColor: colors.gray.gray300 },
  tab: {
    flex: 1,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    opacity: 0.3,
    borderBottomWidth: 2,
    borderBottomColor: "transparent",
  },
  selectedTab: { opacity: 1, borderBottomColor: colors.black },
  brand: { ...fonts.cormorant.b15, fontSize: 20, lineHeight: 24, letterSpacing: 2, color: colors.black },
});
