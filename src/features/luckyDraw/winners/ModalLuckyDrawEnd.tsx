import { useQuery } from "@apollo/client/react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { USER_LIST_LUCKYDRAW_WINNER_LIST } from "@/api/graphql/documents/event";
import { notices } from "@/features/luckyDraw/details/notices";
import { groupWinners, type LuckyDrawWinnerGroup } from "@/features/luckyDraw/winners/winnerGroups";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { GLOBAL_FROM_AT } from "@/ui/format/time";
import { ClosingHeader } from "@/ui/header/ClosingHeader";
import { Bullets } from "@/ui/list/Bullets";
import { Spinner } from "@/ui/loading/Spinner";
import type { BottomModalProps } from "@/ui/overlay/contents";

const CONGRATULATIONS =
  "당첨자분들의 당첨을 진심으로 축하합니다!\n\n당첨자분들께는 회원가입 및 본인인증 시 사용하신 휴대전화 번호로 개별 연락 드릴 예정입니다.\n\n앞으로도 VESK앱에서 진행되는 다양한 WEEKLY LUCKY DRAW이벤트에 많은 관심과 참여 부탁드립니다.";

/** The winners of the latest draw that has any. */
export function ModalLuckyDrawEnd({ close }: BottomModalProps) {
  const { data, error, refetch } = useQuery(USER_LIST_LUCKYDRAW_WINNER_LIST, {
    variables: { listLuckyDrawCampaigns: { fromAt: GLOBAL_FROM_AT } },
  });

  return (
    <>
      <ClosingHeader title="LUCKY DRAW 당첨자 발표" onClose={close()} />
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.head}>
          <Text style={styles.title}>[당첨자 발표]WEEKLY LUCKY DRAW</Text>
          <Text style={styles.date}>2022.07.31</Text>
        </View>
        <Text style={styles.text}>VESK 앱에서 진행하는 WEEKLY LUCKY DRAW 당첨자를 발표합니다.</Text>
        <View style={styles.box}>
          {data &&
            groupWinners(data.userListLuckyDrawCampaigns ?? []).map((group) => (
              <WinnerGroup key={group.groupName} {...group} />
            ))}
          {!data && !error && <Spinner button />}
          {!data && error && (
            <FailureNotice
              message="당첨자를 불러오지 못했습니다."
              onRetry={() => refetch().catch(() => undefined)}
              isInline
            />
          )}
        </View>
        <Text style={styles.text}>{CONGRATULATIONS}</Text>
        <View style={styles.notices}>
          <Text style={styles.title}>유의사항</Text>
          <Bullets lines={notices.winners} />
        </View>
      </ScrollView>
    </>
  );
}

function WinnerGroup({ groupName, rewardList }: LuckyDrawWinnerGroup) {
  return (
    <View style={styles.group}>
      <Text style={styles.groupName}>{groupName}</Text>
      {rewardList.map(({ rewardName, userNameList }) => (
        <View key={rewardName} style={styles.reward}>
          <Text style={styles.rewardName}>{rewardName}</Text>
          {[...userNameList.entries()].map(([index, { userNickname, userName }]) => (
            <View key={index} style={styles.winner}>
              <Text style={styles.text}>{userNickname}</Text>
              <Text style={styles.text}>{userName}</Text>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  body: { gap: 20, padding: 20 },
  head: { gap: 4, paddingBottom: 16, borderBottomWidth: 1, borderBottomColor: gray.gray300 },
  title: { ...fonts.body.b16, color: gray.gray900 },
  date: { ...fonts.body.l13, color: gray.gray500 },
  text: { ...fonts.body.l14, color: gray.gray800 },
  box: { gap: 24, padding: 20, backgroundColor: gray.gray100 },
  group: { gap: 10 },
  groupName: { ...fonts.body.b17, textAlign: "center", color: gray.gray900 },
  reward: { paddingHorizontal: 16, backgroundColor: colors.white },
  rewardName: { ...fonts.body.b14, paddingVertical: 12, textAlign: "center", color: colors.red.red800 },
  winner: {
    flexDirection: "row",
    justifyContent: "center",
    gap: 10,
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: gray.gray200,
  },
  notices: { gap: 12, paddingTop: 20, borderTopWidth: 1, borderTopColor: gray.gray300 },
});
