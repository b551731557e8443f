/*
 * Adds a list of developer actions to the settings page. `DeveloperSetting` passes
 * `DeveloperBlock` to `MySetting` as its child, and the block renders rows that navigate, open a
 * modal, flip a switch or run an action. Presses go through `Row`, which also absorbs rejected
 * promises. The sample popup and the token row are separate components, so their state changes do
 * not render the whole list again.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useEventSwitches } from "@/dev/block/debugSwitches";
import {
  deleteBrandPayAgreement,
  doCheckCafeUser,
  doCheckImpStatus,
  doNaverApi,
  leaveAllChatRooms,
  resetAppReview,
  showStoreReview,
} from "@/dev/block/developerActions";
import { MySetting } from "@/features/settings/MySetting";
import { copyText } from "@/platform/clipboard";
import { reloadScripts } from "@/platform/updates";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/user/session";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";
import { PopUpContent, PopUpDoubleTrigger, PopUpSubTitle, PopUpTitle } from "@/ui/overlay/portal/blocks";
import { PopUpPortal } from "@/ui/overlay/portal/PopUpPortal";
import { PressArea } from "@/ui/press/PressArea";
import { useDebounced } from "@/ui/timing/debounce";

/** The settings of a development build. */
export function DeveloperSetting() {
  return (
    <MySetting>
      <DeveloperBlock />
    </MySetting>
  );
}

function DeveloperBlock() {
  const navigate = useTypeCastedNavigate();
  // A switch row shows the current state and sets the opposite on press. `name` is also the React
  // key, so two switches must not share one.
  const switches = useEventSwitches();

  return (
    <View style={styles.block}>
      <SamplePopup />
      <Row text="Haptic" action={() => navigate("ScreenHaptic")} />
      {switches.map(({ name, isOn, setOn }) => (
        <Row key={name} text={`[*DEBUG] ${name} (Currently ${isOn ? "ON" : "OFF"})`} action={() => setOn(!isOn)} />
      ))}
      <Row
        text="[*DEBUG] Amplitude Event History"
        action={() => pushOntoModalStack({ category: "AmplitudeHistory" })}
      />
      <Row text="[*DEBUG] Font Check" action={() => pushOntoModalStack({ category: "FontCheck" })} />
      <Row text="[*DEBUG] 공지사항 팝업 재노출" action={reloadScripts} />
      <Row text="[*DEBUG] 모든 채팅방을 나가기" action={leaveAllChatRooms} />
      <Row text="[*DEBUG] 브랜드페이 동의 기록 지우기" action={deleteBrandPayAgreement} />
      <CopyToken />
      <Row text="위탁" action={() => navigate("ScreenDidiRerud")} />
      <Row text="인앱리뷰 모달 띄워라" action={showStoreReview} />
      <Row text="인앱리뷰 로컬 기록 지우기" action={resetAppReview} />
      <Row text="네이버 글작성 API" action={doNaverApi} />
      <Row text="네이버 카페 회원 체크" action={doCheckCafeUser} />
      <Row text="CHECK IMP UID STATUS" action={doCheckImpStatus} />
    </View>
  );
}

interface RowProps {
  /**
   * Starting it with "[*DEBUG]" also makes the row red unless `isDebug` says otherwise.
   */
  text: string;
  /** Errors are ignored. */
  action: () => unknown;
  isDebug?: boolean;
}

/**
 * The default for `isDebug` is computed from `text` on every render, so a label that changes can
 * change the color too.
 */
function Row({ text, action, isDebug = text.startsWith("[*DEBUG]") }: RowProps) {
  // `Promise.resolve` lets an action return a plain value or a promise, and `catch` handles a
  // rejection. The action is called without arguments, so functions such as `leaveAllChatRooms`
  // can be passed directly and do not receive the press event.
  return (
    <PressArea style={styles.row} onPress={() => Promise.resolve(action()).catch(() => undefined)}>
      <Text style={[fonts.body.l14, { color: isDebug ? colors.red.red800 : colors.green.green800 }]}>{text}</Text>
    </PressArea>
  );
}

function SamplePopup() {
  // The row and the popup share this state: the row sets it to true, and the trigger's `onPress`
  // sets it back to false.
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Row text="팝업 샘플" action={() => setIsOpen(true)} />
      <PopUpPortal open={isOpen}>
        <PopUpContent>
          <PopUpTitle>제목입니당</PopUpTitle>
          <PopUpSubTitle>밑에 내용입니당</PopUpSubTitle>
          <PopUpDoubleTrigger
            customText="다섯자리임"
            rightPadding={22}
            setter={setIsOpen}
            onPress={() => setIsOpen(false)}
          />
        </PopUpContent>
      </PopUpPortal>
    </>
  );
}

function CopyToken() {
  const [isCopied, setIsCopied] = useState(false);
  // Puts the original label back after a copy. It is created during render because it is a hook,
  // and is called from `copy`.
  const restoreLabel = useDebounced(() => setIsCopied(false), 1000);

  function copy() {
    setIsCopied(true);
    restoreLabel();
    // The token is read at the moment of the press, not at render. Without a user or a token, the
    // fallback text is copied instead. Returning the result lets `Row` absorb a rejection.
    return copyText(userVar()?.accessToken ?? "No access token T_T");
  }

  // `isDebug` is explicit because "Copied!" lacks the prefix, and the row would otherwise turn
  // green while that label is shown.
  return <Row isDebug text={isCopied ? "Copied!" : "[*DEBUG] Access Token 복사하기"} action={copy} />;
}

const styles = StyleSheet.create({ block: { marginTop: 8 }, row: { paddingVertical: 5 } });
