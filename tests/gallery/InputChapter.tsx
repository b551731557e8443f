import { Text, View } from "react-native";
import { IconInfo14Gray } from "@/assets/icons/notices";
import { VeskButton } from "@/ui/button/VeskButton";
import { FormLabelWithInput } from "@/ui/input/FormLabelWithInput";
import { ToolTipArrow } from "@/ui/tooltip/ToolTipArrow";
import { Tooltip } from "@/ui/tooltip/Tooltip";
import { Case } from "./Case";

export function InputChapter() {
  return (
    <View style={{ paddingHorizontal: 20 }}>
      <Case name="FormLabelWithInput">
        <FormLabelWithInput labelText="이름" placeholder="수령인의 이름을 입력하세요." />
        <FormLabelWithInput
          labelText="네이버 카페 아이디"
          labelSubText="(선택)"
          tooltipMsg="영문, 숫자, - 와 _ 만 쓸 수 있습니다."
          defaultValue="vesk_01"
          regExp={/^[\w-]*$/}
        />
        <FormLabelWithInput
          labelText="닉네임"
          defaultValue="한남동빈티지수집가"
          maxLength={25}
          isMyProfile
          referenceText="닉네임은 30일에 한 번만 바꿀 수 있습니다."
        />
      </Case>
      <Case name="Tooltip: opened by a press; at both edges">
        <View style={{ flexDirection: "row", justifyContent: "space-between" }}>
          <Tooltip
            tooltipAlignment="start"
            title="거래 중개, 고객센터 운영 등 제반 서비스 이용에 따른 판매 수수료(8%)가 부과됩니다. (VAT 별도)"
          >
            <IconInfo14Gray />
          </Tooltip>
          <Tooltip title="15시 이전 결제시 당일 출고가 가능한 상품입니다. (주말, 공휴일 제외)">
            <IconInfo14Gray />
          </Tooltip>
        </View>
      </Case>
      <Case name="ToolTipArrow: up in the middle, up at a given place, down, right">
        {(["ArrowTop", "ArrowTop", "ArrowBottom", "ArrowRight"] as const).map((type, index) => (
          <View key={String(index)} style={{ width: 32, height: 70, marginLeft: 64 }}>
            <ToolTipArrow
              type={type}
              top={10}
              arrowX={index === 1 ? -10 : undefined}
              bgColor="#000"
              arrowColor="#000"
              toolTipMessage={<Text style={{ color: "#fff" }}>{type}</Text>}
            />
          </View>
        ))}
      </Case>
      <View style={{ flexDirection: "row", paddingTop: 60, gap: 8 }}>
        <VeskButton text="채팅하기" sizeType="XLarge" colorType="Ghost" />
        <View style={{ flex: 1 }}>
          <Tooltip isShownOnMount autoClose={false} placement="top" title="지금 구매 시 수수료 12,000원 무료">
            {() => <VeskButton text="구매하기" sizeType="XLarge" />}
          </Tooltip>
        </View>
      </View>
    </View>
  );
}
