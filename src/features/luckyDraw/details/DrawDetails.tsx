import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { convertTimestampToTimeLineForLuckyDraw as formatTime } from "@/ui/format/time";
import { Heading } from "@/ui/heading/Heading";
import { Bullets } from "@/ui/list/Bullets";

interface DrawDetailsProps {
  draw: { type: string; startAt: number; endAt: number; announcementAt: number; numberOfWinner: number };
  target: string;
  /** How to enter a draw of type `SIGN_UP`. */
  howToParticipate: string | null;
}

export function DrawDetails({ draw, target, howToParticipate }: DrawDetailsProps) {
  return (
    <View style={styles.details}>
      <Section title="대상" text={target} />
      <Section title="응모기간" text={`${formatTime(draw.startAt)} ~ ${formatTime(draw.endAt)}`} />
      {draw.type === "SIGN_UP" ? (
        <Section title="응모방법" text={howToParticipate} />
      ) : (
        <Section title="응모방법">
          <View style={styles.steps}>
            <Step label="Step.01" text="하단 응모하기 버튼을 누르세요." />
            <Step label="Step.02" text={"관심있는 상품을 3개 이상 선택하고\n응모를 완료하세요!"} />
          </View>
        </Section>
      )}
      <Section
        title="당첨자 발표"
        text={`${formatTime(draw.announcementAt)}, 문자로 개별 연락\n* 미당첨자에게는 별도의 연락을 진행하지 않습니다.`}
      />
      <Section title="당첨 인원" text={`${draw.numberOfWinner}명`} />
    </View>
  );
}

export function DrawNotices({ lines }: { lines: readonly string[] }) {
  return (
    <View style={styles.notices}>
      <Bullets lines={lines} />
    </View>
  );
}

function Section({ title, text, children }: PropsWithChildren<{ title: string; text?: string | null }>) {
  return (
    <View style={styles.section}>
      <Heading style={styles.title}>{title}</Heading>
      {children ?? <Text style={[styles.text, styles.centred]}>{text}</Text>}
    </View>
  );
}

function Step({ label, text }: { label: string; text: string }) {
  return (
    <View style={styles.step}>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{label}</Text>
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  details: { padding: 20, paddingTop: 12 },
  section: { alignItems: "center", gap: 8, paddingVertical: 24, borderBottomWidth: 1, borderBottomColor: gray.gray300 },
  title: { ...fonts.body.b17, color: gray.gray900 },
  text: { ...fonts.body.l15, color: gray.gray700 },
  centred: { textAlign: "center" },
  steps: { gap: 10 },
  step: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  pill: {
    width: 58,
    height: 22,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 11,
    backgroundColor: gray.gray900,
  },
  pillText: { ...fonts.body.b11, color: colors.white },
  notices: { marginTop: 20, paddingHorizontal: 20, paddingVertical: 32, backgroundColor: gray.gray100 },
});
