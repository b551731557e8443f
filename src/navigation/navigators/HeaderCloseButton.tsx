import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { HeaderIconContainer } from "@/ui/header/HeaderIconContainer";
import { useGoBack } from "@/ui/header/useGoBack";
import { EnumDirection } from "@/ui/layout/direction";

/** The close button of headers that the navigator draws. */
export function HeaderCloseButton() {
  const goBack = useGoBack();
  return (
    <HeaderIconContainer direction={EnumDirection.Right} label="닫기" onPress={goBack}>
      <BtnTopbarCloseBlack />
    </HeaderIconContainer>
  );
}
