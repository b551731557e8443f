import { StyleSheet, useWindowDimensions, View } from "react-native";
import { consignment_1, consignment_2, consignment_3 } from "@/assets/images/consignment/ways";
import { ButtonItem } from "@/features/consignment/apply/ButtonItem";
import { type ApplicationSheetProps, useApplication } from "@/features/consignment/apply/useApplication";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { Heading } from "@/ui/heading/Heading";
import { BaseContentBottomSheet } from "@/ui/overlay/sheet/BaseContentBottomSheet";

/** Lets the seller select how to apply for consignment or buyout. Open it through `bottomSheetRef`. */
export function ConsignmentSellBottomSheet(props: ApplicationSheetProps) {
  const { getOptionProps, apply, openShowroomPage } = useApplication(props);
  // The default maximum height would hide the button on a short phone.
  const maxHeight = useWindowDimensions().height * 0.85;

  const content = (
    <View style={styles.content}>
      <Heading style={styles.title}>{"위탁 / 매입 판매\n신청방식을 선택해주세요."}</Heading>
      <ButtonItem
        {...getOptionProps("offline")}
        title="오프라인 방문 예약"
        descripttion="베스크쇼룸 방문해서 위탁 / 매입 상담 및 신청"
        eventText="EVENT"
        underLineButton="베스크쇼룸 알아보기"
        onPressUnderLineButton={openShowroomPage}
        image={consignment_1}
      />
      <ButtonItem
        {...getOptionProps("online")}
        title="온라인 신청"
        descripttion="1개의 상품에 대한 직접 신청"
        image={consignment_2}
      />
      <ButtonItem
        {...getOptionProps("bulk")}
        title="대량 신청"
        descripttion="10개 이상 상품에 판매에 대한 신청"
        image={consignment_3}
      />
      <ApplyButton onPress={apply} />
    </View>
  );

  return (
    <BaseContentBottomSheet
      bottomSheetRef={props.bottomSheetRef}
      scrollable
      maxDynamicContentSize={maxHeight}
      ContentComponent={content}
    />
  );
}

function ApplyButton({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.foot}>
      <VeskButton text="신청하기" sizeType="XLarge" onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8 },
  title: { ...appFontStyle.Title["20_SemiBold"], marginTop: 6, marginBottom: 14, color: designColors.Gray[90] },
  foot: { flexDirection: "row", marginTop: 16 },
});
