import { useReactiveVar } from "@apollo/client/react";
import { memo, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import { BtnStyleAdd } from "@/assets/icons/photo";
import { MomentCategoryList } from "@/features/postWriting/worn/MomentCategoryList";
import { MomentRegistrationBottomSheet } from "@/features/postWriting/worn/MomentRegistrationBottomSheet";
import { playHaptic } from "@/platform/haptics";
import { hideKeyboard } from "@/platform/keyboard";
import { PcPdMomentRegistrationItemModels } from "@/state/writing/postDraft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { Heading } from "@/ui/heading/Heading";
import { PressArea } from "@/ui/press/PressArea";

/** The items worn in the post's photos. */
export const MomentRegistrationOOTD = memo(function MomentRegistrationOOTD() {
  const logEvent = useLogEvent();
  const groups = useReactiveVar(PcPdMomentRegistrationItemModels);
  const [isVisible, setIsVisible] = useState(false);

  function openSheet() {
    logEvent({
      event_id: EnumBrazeEventIds.TapMomentUploadTextWearItemAdd,
      screen: EnumAmplitudeReferral.MomentUploadPageText,
    });
    playHaptic("impactLight");
    hideKeyboard();
    setIsVisible(true);
  }

  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Heading style={styles.title}>착용 아이템</Heading>
        <Text style={styles.description}>착장에 포함된 여러개의 아이템을 등록할 수 있습니다.</Text>
      </View>
      {groups.map((group) => (
        <MomentCategoryList key={group.categoryId} itemModel={group} />
      ))}
      <PressArea label="착용 아이템 추가" style={styles.add} onPress={openSheet}>
        <BtnStyleAdd />
      </PressArea>
      <MomentRegistrationBottomSheet isVisible={isVisible} close={() => setIsVisible(false)} />
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingBottom: 40 },
  head: {
    gap: 4,
    marginHorizontal: 16,
    paddingTop: 24,
    paddingBottom: 24,
    borderTopWidth: 1,
    borderTopColor: colors.gray.gray300,
  },
  title: { ...fonts.body.b16, color: colors.gray.gray900 },
  description: { ...fonts.body.l13, color: colors.gray.gray600 },
  add: {
    height: 52,
    marginHorizontal: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.gray.gray200,
  },
});
