import { OptionalField } from "@/features/signUp/info/OptionalField";
import { type AdditionalInfoProps, useAdditionalInfo } from "@/features/signUp/info/useAdditionalInfo";
import { StepPage } from "@/ui/layout/StepPage";

export function SignUpFrontAdditionalInfo(props: AdditionalInfoProps) {
  const { veskId, friendCode } = props.signUpData.additionalInfo;
  const { errorMsg, inputTextInTextInput, clear, sendAdditionalDataToServer } = useAdditionalInfo(props);

  return (
    <StepPage title={"추가 정보를\n입력해주세요."} button={{ btnName: "완료", onPress: sendAdditionalDataToServer }}>
      <OptionalField
        label="오라델 카페 아이디"
        placeholder="아이디 입력"
        hint="* 오라델 카페에 가입한 네이버 아이디를 입력해주세요."
        maxLength={20}
        value={veskId}
        onChangeText={(text) => inputTextInTextInput("veskId", text)}
        onClear={() => clear("veskId")}
      />
      <OptionalField
        label="친구초대 코드"
        placeholder="코드 입력"
        hint="* 친구초대 코드 입력시 5,000P 지급"
        maxLength={13}
        value={friendCode}
        error={errorMsg}
        onChangeText={(text) => inputTextInTextInput("friendCode", text)}
        onClear={() => clear("friendCode")}
      />
    </StepPage>
  );
}
