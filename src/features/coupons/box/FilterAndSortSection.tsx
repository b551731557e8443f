import { type ReactNode, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { UserCouponDto_Status } from "@/api/protocol/records/coupon";
import { type UserListUserCouponsRequest, UserListUserCouponsRequest_OrderType } from "@/api/protocol/user";
import { BtnArrowDropdownDownBlack, IcSortArrow } from "@/assets/icons/arrows";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { BaseMenuBottomSheetItemComponent, MenuBottomSheet } from "@/ui/overlay/sheet/MenuBottomSheet";
import type { SheetHandle } from "@/ui/overlay/sheet/sheetHandle";
import { PressArea } from "@/ui/press/PressArea";

const { ACTIVE, PENDING, USED, EXPIRED } = UserCouponDto_Status;
const { PRIORITY, DESC, ASC } = UserListUserCouponsRequest_OrderType;

interface Option<Value> {
  name: string;
  value: Value;
}

const filterList: Option<UserCouponDto_Status[]>[] = [
  { name: "전체 쿠폰", value: [ACTIVE, PENDING] },
  { name: "다운로드 가능 쿠폰", value: [PENDING] },
  { name: "사용 가능 쿠폰", value: [ACTIVE] },
  { name: "사용 완료 쿠폰", value: [USED] },
  { name: "기간 만료 쿠폰", value: [EXPIRED] },
];

const sortList: Option<UserListUserCouponsRequest_OrderType>[] = [
  { name: "추천순", value: PRIORITY },
  { name: "최신순", value: DESC },
  { name: "기간 만료순", value: ASC },
];

interface FilterAndSortSectionProps {
  params: UserListUserCouponsRequest;
  /** Undefined until it is loaded. */
  counts: number | undefined;
  onChange: (params: UserListUserCouponsRequest) => void;
}

export function FilterAndSortSection({ params, counts, onChange }: FilterAndSortSectionProps) {
  return (
    <View style={styles.bar}>
      <Menu options={filterList} value={params.statusIn} onChoose={(statusIn) => onChange({ ...params, statusIn })}>
        {(name) => (
          <>
            <Text style={styles.filter}>{counts === undefined ? name : `${name} ${counts}개`}</Text>
            <BtnArrowDropdownDownBlack />
          </>
        )}
      </Menu>
      <Menu options={sortList} value={params.orderType} onChoose={(orderType) => onChange({ ...params, orderType })}>
        {(name) => (
          <>
            <Text style={styles.sort}>{name}</Text>
            <IcSortArrow />
          </>
        )}
      </Menu>
    </View>
  );
}

interface MenuProps<Value> {
  options: Option<Value>[];
  value: Value;
  onChoose: (value: Value) => void;
  /** Renders the button with the name of the chosen option. */
  children: (name: string) => ReactNode;
}

function Menu<Value>({ options, value, onChoose, children }: MenuProps<Value>) {
  const sheet = useRef<SheetHandle>(null);
  const chosen = options.find((option) => String(option.value) === String(value));

  function choose(option: Option<Value>) {
    onChoose(option.value);
    sheet.current?.dismiss();
  }

  return (
    <View>
      <PressArea reach={12} style={styles.control} onPress={() => sheet.current?.present()}>
        {children(chosen?.name ?? "알 수 없음")}
      </PressArea>
      <MenuBottomSheet
        bottomSheetRef={sheet}
        data={options.map((item) => ({ item, key: item.name }))}
        renderItem={(item) => (
          <BaseMenuBottomSheetItemComponent name={item.name} selected={item === chosen} onPress={() => choose(item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 20,
  },
  control: { flexDirection: "row", alignItems: "center", gap: 4 },
  filter: { ...fonts.label.semiBold18, color: colors.gray.gray900 },
  sort: { ...fonts.bodyText.medium14, color: colors.gray.gray800 },
});
