import { Text, View } from "react-native";
import { ImgBrandLogoBlack, ImgPlaceholderSymbolC } from "@/assets/images/brand";
import { fonts } from "@/tokens/fonts";
import { screenWidth } from "@/tokens/screenSize";
import { TextSwiper } from "@/ui/carousel/TextSwiper";
import { VESKRenderHTML } from "@/ui/html/VESKRenderHTML";
import { Divider } from "@/ui/layout/Divider";
import { Placeholder } from "@/ui/layout/Placeholder";
import { Rectangle } from "@/ui/layout/Rectangle";
import { CardImageDimmed } from "@/ui/picture/CardImageDimmed";
import { Conditions } from "@/ui/picture/Conditions";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";
import { RankMark } from "@/ui/picture/RankMark";
import { Case } from "./Case";

const row = { flexDirection: "row", gap: 8, alignItems: "center", paddingHorizontal: 8 } as const;
const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 16"><path fill="#c7a" d="M0 0h9v8H0z"/><path fill="#7ac" d="M0 8h9v8H0z"/></svg>')}`;
const html = '<div style="flex-direction:row">가상계좌 결제 시 <b style="color:#C70E24">12,000원</b> 추가 할인</div>';

export function PictureChapter() {
  return (
    <View>
      <Case name="Conditions: absent, V, SS, S, A, B, UNKNOWN, null; large">
        <View style={row}>
          <Conditions />
          {["V", "SS", "S", "A", "B", "UNKNOWN", null].map((condition) => (
            <Conditions key={condition} condition={condition} />
          ))}
          {["V", "SS", "S", "A", "B"].map((condition) => (
            <Conditions key={condition} condition={condition} large />
          ))}
        </View>
      </Case>
      <Case name="ImageAvatar">
        <View style={row}>
          {["24", 34, 72].map((size) => (
            <ImageAvatar key={size} size={size} />
          ))}
          {["24", 34, 72].map((size) => (
            <ImageAvatar key={size} size={size} imageUri={picture} onClick={() => undefined} />
          ))}
        </View>
      </Case>
      <Case name="ImgBrandLogoBlack, ImgPlaceholderSymbolC, CardImageDimmed">
        <View style={row}>
          <ImgBrandLogoBlack />
          <ImgBrandLogoBlack width={144} height={40} />
          <ImgPlaceholderSymbolC />
          <View>
            <View style={{ width: 64, height: 64, backgroundColor: "#fff" }} />
            <CardImageDimmed styleProps={{ width: 64, height: 64 }} />
          </View>
        </View>
      </Case>
      <Case name="RankMark, Rectangle">
        <View style={row}>
          {[1, 2, 3, 4, 9, 10, 20].map((rank) => (
            <RankMark key={rank} rank={rank} />
          ))}
          <Rectangle />
          <Text style={fonts.body.l14}>최신순</Text>
        </View>
      </Case>
      <Case name="TextSwiper: loops by itself, single page">
        <TextSwiper autoplay loop>
          {["신한", "국민", "현대"].map((card) => (
            <Text
              key={card}
              style={[fonts.body.m13, { color: "#fff" }]}
            >{`${card}카드 결제시 50,000원 할인 적용 가능`}</Text>
          ))}
        </TextSwiper>
        <TextSwiper bgColor="#000">
          <Text style={[fonts.body.m13, { color: "#fff" }]}>첫 판매 수수료 무료</Text>
        </TextSwiper>
      </Case>
      <Case name="Divider, Placeholder">
        <Divider height={8} width={screenWidth} />
        <View style={{ height: 60 }}>
          <Placeholder message="표시할 알림이 없습니다." />
        </View>
      </Case>
      <Case name="VESKRenderHTML">
        <VESKRenderHTML source={{ html }} contentWidth={screenWidth} />
      </Case>
    </View>
  );
}
