import { useReactiveVar } from "@apollo/client/react";
import type { PropsWithChildren } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { BtnStyleAdd } from "@/assets/icons/photo";
import { MomentFilterModalBrandLetterList } from "@/features/community/filter/brand/MomentFilterModalBrandLetterList";
import { MomentFilterModalBrandSelectableDesignerList } from "@/features/community/filter/brand/MomentFilterModalBrandSelectableDesignerList";
import { EnumPcFilterTarget } from "@/features/community/filter/brand/pickerState";
import { useMomentBrandDesignersLetter } from "@/features/community/filter/brand/useMomentBrandDesignersLetter";
import { ModelTiles, RenderItemComponent } from "@/features/community/filter/modelTiles";
import { postSearchFilter } from "@/features/community/filter/postSearchFilter";
import {
  chooseBrand,
  chooseCategory,
  EnumMomentBottomSheetType,
  PcMomentRegistrationModalBrandInfo,
  PcMomentRegistrationModalType,
} from "@/features/postWriting/worn/steps";
import { addLineup } from "@/features/postWriting/worn/wornItems";
import { PcPdCatergoryVar, PcPdLineupsVar } from "@/state/messages/community";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { screenHeight } from "@/tokens/screenSize";
import { ScrollBottomSheetFooter } from "@/ui/overlay/sheet/ScrollBottomSheet";
import { PressArea } from "@/ui/press/PressArea";

/** Each list fills the sheet's maximum height, so that the sheet does not resize between steps. */
function ListStep({ children }: PropsWithChildren) {
  return (
    <View style={styles.step}>
      {children}
      <ScrollBottomSheetFooter />
    </View>
  );
}

export function MomentRegistrationFilterBrand() {
  useMomentBrandDesignersLetter();
  const target = EnumPcFilterTarget.RegistrationModalBrand;
  return (
    <ListStep>
      <MomentFilterModalBrandLetterList target={target} />
      <MomentFilterModalBrandSelectableDesignerList target={target} onPress={chooseBrand} />
    </ListStep>
  );
}

export function MomentRegistrationFilterCategoryModal() {
  const categories = useReactiveVar(PcPdCatergoryVar);
  return (
    <ListStep>
      <ScrollView contentContainerStyle={styles.categories}>
        {categories.map((category) => (
          <PressArea key={category.id} style={styles.category} onPress={() => chooseCategory(category)}>
            <Text style={styles.categoryName}>{category.nameForKorean}</Text>
          </PressArea>
        ))}
      </ScrollView>
    </ListStep>
  );
}

export function MomentRegistrationFilterModelModal({ onAdded }: { onAdded: () => void }) {
  const brand = useReactiveVar(PcMomentRegistrationModalBrandInfo);
  const lineups = useReactiveVar(PcPdLineupsVar).filter(({ designerId }) => designerId === brand?.id);
  const { lineupIds } = useReactiveVar(postSearchFilter);

  return (
    <ListStep>
      <ScrollView>
        <ModelTiles>
          {lineups.map((lineup) => (
            <RenderItemComponent
              key={lineup.id}
              item={lineup}
              isActive={lineupIds.includes(lineup.id)}
              onPress={() => {
                addLineup(lineup);
                onAdded();
              }}
            />
          ))}
          <RenderItemComponent
            item={{ name: "직접 입력", image: null }}
            placeholder={<BtnStyleAdd />}
            onPress={() => PcMomentRegistrationModalType(EnumMomentBottomSheetType.TextField)}
          />
        </ModelTiles>
      </ScrollView>
    </ListStep>
  );
}

const styles = StyleSheet.create({
  step: { height: screenHeight, flexShrink: 1 },
  categories: { paddingTop: 8, paddingBottom: 40 },
  category: { paddingVertical: 12, paddingHorizontal: 20 },
  categoryName: { ...fonts.body.m16, color: colors.gray.gray900 },
});
