import { StyleSheet, Text, View } from "react-native";
import { IconCamera } from "@/assets/icons/photo";
import { CAFE_ID } from "@/features/settings/profile/profileRules";
import { useMyProfile } from "@/features/settings/profile/useMyProfile";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FormLabelWithInput } from "@/ui/input/FormLabelWithInput";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { FormSheet } from "@/ui/overlay/screenSheet/FormSheet";
import { ImageAvatar } from "@/ui/picture/ImageAvatar";

export function ModalMyProfile({ close }: BottomModalProps) {
  const { form, change, hint, phoneNumber, picture, choosePicture, save, isBusy } = useMyProfile();

  return (
    <FormSheet
      title="회원 정보"
      onCancel={close()}
      button={{ btnName: isBusy ? "요청이 처리되고 있습니다..." : "저장하기", disabled: isBusy, onPress: save }}
    >
      <View style={styles.picture}>
        <ImageAvatar
          noCache
          size={102}
          imageUri={picture}
          label="프로필 사진 변경"
          onClick={isBusy ? undefined : choosePicture}
        />
        <View pointerEvents="none" style={styles.badge}>
          <IconCamera width={18} color={colors.gray.gray900} />
        </View>
      </View>
      <FormLabelWithInput
        isMyProfile
        labelText="닉네임"
        maxLength={25}
        marginBottom={0}
        value={form.nickname}
        referenceText={hint}
        onChangeText={(nickname) => change({ nickname })}
      />
      <FormLabelWithInput
        labelText="휴대폰 번호"
        editable={false}
        value=""
        placeholder={phoneNumber}
        marginBottom={8}
      />
      <Text style={styles.note}>구매/판매 관련 알림은 본인인증한 휴대전화 번호로 전송됩니다.</Text>
      <FormLabelWithInput
        labelText="오라델 카페 아이디"
        labelSubText="(선택)"
        placeholder="아이디 입력"
        maxLength={20}
        marginBottom={8}
        regExp={CAFE_ID}
        value={form.oradelNaverCafeId}
        onChangeText={(oradelNaverCafeId) => change({ oradelNaverCafeId })}
      />
      <Text style={styles.note}>오라델 카페에 가입한 네이버 아이디를 입력해주세요.</Text>
    </FormSheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: "center", marginBottom: 32 },
  badge: {
    position: "absolute",
    right: 0,
    bottom: 0,
    width: 30,
    height: 30,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 15,
    borderColor: colors.gray.gray300,
    backgroundColor: colors.white,
  },
  note: { ...fonts.bodyText.regular12, marginBottom: 32, color: colors.gray.gray600 },
});
