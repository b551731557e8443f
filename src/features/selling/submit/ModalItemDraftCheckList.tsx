import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { BtnCloseBottomSheetBlack } from "@/assets/icons/sheet";
import { ItemPicture } from "@/features/selling/photos/strip/tiles";
import {
  type CheckListItem,
  itemUploadCheckList,
  itemUploadSSCondition,
} from "@/features/selling/submit/checkListItems";
import { brandOf, type Draft, fullNameOf, uploadSellingItemVar } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { CheckBox } from "@/ui/choice/CheckBox";
import { won } from "@/ui/format/number";
import { Heading } from "@/ui/heading/Heading";
import { toggled } from "@/ui/list/arrays";
import { getOpenerAction } from "@/ui/overlay/bottomModal/bottomModal";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { EnumSheetViewCategory, pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { Conditions } from "@/ui/picture/Conditions";
import { PressArea } from "@/ui/press/PressArea";

/** The last step before an item is sent. "확인" runs the `onClick` that the form gave to the bottom modal. */
export function ModalItemDraftCheckList({ close, closeAnimationStart }: BottomModalProps) {
  function confirm() {
    if (closeAnimationStart) return;
    const onConfirm = getOpenerAction();
    close()();
    onConfirm?.();
  }

  return (
    <>
      <View style={styles.header}>
        <Heading style={styles.title}>{"등록 전\n내용을 확인해 주세요."}</Heading>
        <PressArea label="닫기" reach={12} onPress={close()}>
          <BtnCloseBottomSheetBlack />
        </PressArea>
      </View>
      <BottomSheetCheckList onConfirm={confirm} />
    </>
  );
}

function BottomSheetCheckList({ onConfirm }: { onConfirm: () => void }) {
  const [draft] = useState(() => uploadSellingItemVar() ?? {});
  const [tickedIds, setTickedIds] = useState<string[]>([]);
  const checks = draft.condition === "SS" ? [itemUploadSSCondition, ...itemUploadCheckList] : itemUploadCheckList;
  const isComplete = tickedIds.length === checks.length;

  const toggle = (id: string) => setTickedIds((ids) => toggled(ids, id));

  return (
    <>
      <ScrollView contentContainerStyle={styles.body}>
        <Summary draft={draft} />
        <CheckList checkListData={checks} tickedIds={tickedIds} onPress={toggle} />
        <Caution />
      </ScrollView>
      <View style={styles.foot}>
        <VeskButton
          text="확인"
          sizeType="XXLarge"
          colorType={isComplete ? "Black" : "Disabled"}
          onPress={() => isComplete && onConfirm()}
        />
      </View>
    </>
  );
}

function Summary({ draft }: { draft: Draft }) {
  return (
    <View style={styles.summary}>
      <View style={styles.picture}>
        <ItemPicture url={draft.thumbnailImage?.url} isThumbnail />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.brand}>
          {brandOf(draft)}
        </Text>
        <Text numberOfLines={1} style={styles.name}>
          {fullNameOf(draft)}
        </Text>
        <View style={styles.offer}>
          <Conditions condition={draft.condition ?? null} />
          <Text style={styles.price}>{won(draft.price)}</Text>
        </View>
      </View>
    </View>
  );
}

interface CheckListProps {
  checkListData: readonly CheckListItem[];
  tickedIds: string[];
  onPress: (id: string) => void;
}

function CheckList({ checkListData, tickedIds, onPress }: CheckListProps) {
  return checkListData.map(({ id, title, desc }) => (
    <CheckBox
      key={id}
      size="large"
      markAt="end"
      checked={tickedIds.includes(id)}
      style={styles.check}
      onPress={() => onPress(id)}
    >
      <View style={styles.texts}>
        <Text style={styles.promise}>{title}</Text>
        <Text style={styles.detail}>{desc}</Text>
      </View>
    </CheckBox>
  ));
}

function Caution() {
  const openPolicy = () => pushOntoModalStack({ category: EnumSheetViewCategory.PenaltyGuide, viewOnly: true });
  return (
    <Text style={[styles.detail, styles.caution]}>
      {"위 사항을 어길 시 "}
      <Text role="link" style={styles.link} onPress={openPolicy}>
        페널티 정책
      </Text>
      에 의거하여 불이익이 발생할 수 있으며, 페널티 금액은 상대방에게 포인트로 지급됩니다.
    </Text>
  );
}

const rule = { borderTopWidth: 1, borderTopColor: colors.gray.gray300 };

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "flex-start",
    justifyContent: "space-between",
    padding: 20,
    paddingTop: 24,
  },
  title: { ...fonts.title.b22, color: colors.gray.gray900 },
  body: { paddingHorizontal: 20 },
  summary: { flexDirection: "row", alignItems: "center", gap: 14, paddingBottom: 20 },
  picture: { width: 80, height: 80, backgroundColor: colors.gray.gray200 },
  texts: { flex: 1, gap: 4 },
  brand: { ...fonts.label.bold14, color: colors.gray.gray900 },
  name: { ...fonts.bodyText.regular14, color: colors.gray.gray800 },
  offer: { flexDirection: "row", alignItems: "center", gap: 6 },
  price: { ...fonts.label.bold15, color: colors.gray.gray900 },
  check: { ...rule, gap: 20, paddingVertical: 16 },
  promise: { ...fonts.label.semiBold15, color: colors.gray.gray900 },
  detail: { ...fonts.bodyText.regular13, color: colors.gray.gray600 },
  caution: { ...rule, paddingVertical: 16 },
  link: { color: colors.blue.blue800, textDecorationLine: "underline" },
  foot: { flexDirection: "row", paddingVertical: 12, paddingHorizontal: 20 },
});
