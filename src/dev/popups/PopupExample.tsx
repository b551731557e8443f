/*
 * Shows a page of sample popups for trying them out. Each entry of `samples` gives a label to
 * press, the payload that is then opened, and the text listing under the label. Opening and
 * listing use the same payload, so an example and its description can't drift apart. A new sample
 * needs only a new entry.
 */
import { Fragment } from "react";
import { ScrollView, StyleSheet, Text } from "react-native";
import { formatEventLines } from "@/analytics/eventHistory";
import { PopupContentLuckDraw } from "@/dev/popups/PopupContentLuckDraw";
import { PopupContentOrderFailed, PopupContentThumbnail } from "@/dev/popups/sampleContents";
import { showAlert } from "@/platform/alert";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import type { PopupPayload } from "@/ui/overlay/popup/centerPopup";
import { openPopup } from "@/ui/overlay/popup/centerPopup";
import { PressArea } from "@/ui/press/PressArea";

/**
 * Shared by the samples that have an action, so that pressing their button has a visible effect.
 */
const action = () => showAlert("action");
const title = "팝업 타이틀";
const okText = "버튼텍스트";

/**
 * `open` is left out of the type because it is added where a sample is used. The label is both the
 * visible text and the React key, and the page keeps the order of the entries. A label that is a
 * plain whole number would move to the front, as objects list such keys first. The content
 * elements are created once with the module, but their hooks run only when a popup mounts them.
 */
const samples: Record<string, Omit<PopupPayload, "open">> = {
  "타이틀이 있는 팝업 문구 & 1 Button  Click": {
    category: "Popup",
    title,
    subTitle: "타이틀이 있는 팝업 문구 & 1 Button",
    okText,
  },
  "타이틀이 있는 팝업 문구 & 2 Button Click": {
    category: "Cancel",
    title,
    subTitle: "타이틀이 있는 팝업 문구 & 2 Button",
    okText,
    action,
  },
  "신고하기 Click": {
    category: "Input",
    title: "신고 및 차단하시겠어요?",
    subTitle: "차단 시 서로의 게시글 조회 또는\n채팅을 할 수 없습니다.",
    action,
  },
  "버튼 글자 6자 이상일 때 & 2 Button Click": {
    category: "Cancel",
    title,
    subTitle: "버튼 글자 6자 이상일 때 팝업 문구 & 2 Button",
    okText: "VESK페이 등록",
    action,
  },
  "대표 사진 썸네일 Click": {
    category: "Content",
    content: <PopupContentThumbnail />,
    okText: "썸네일 확인하기",
    action,
  },
  "분할 결제 실패 Click": { category: "Content", content: <PopupContentOrderFailed /> },
  "럭키드로우 Click": { category: "Content", content: <PopupContentLuckDraw />, contentSize: 60, buttonHidden: true },
  "팝업 이미지 타입 Click": { category: "Image" },
};

/**
 * A function and a React element have no readable text form, so short placeholders overwrite them
 * in a copy, and the payload itself stays unchanged. Without an action, spreading `undefined` adds
 * no field: the image sample is listed with just `open` and `category`, the thumbnail sample with
 * both placeholders.
 */
const listing = (payload: PopupPayload) =>
  formatEventLines({
    ...payload,
    ...(payload.action && { action: "() => …" }),
    ...(payload.content ? { content: "<… />" } : {}),
  });

/** An example of each popup type, with the payload that opens it. */
export function PopupExample() {
  return (
    <VeskRootView>
      <HeaderCommon title="팝업 개선" />
      <ScrollView contentContainerStyle={styles.page}>
        {Object.entries(samples).map(([label, sample]) => (
          <Fragment key={label}>
            <PressArea onPress={() => openPopup({ open: true, ...sample })}>
              <Text style={styles.label}>{label}</Text>
            </PressArea>
            <Text style={styles.listing}>{listing({ open: true, ...sample })}</Text>
          </Fragment>
        ))}
      </ScrollView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20 },
  label: { ...fonts.body.m15, color: colors.gray.gray900 },
  listing: { ...fonts.body.l13, marginTop: 10, marginBottom: 20, padding: 12, backgroundColor: colors.gray.gray200 },
});
