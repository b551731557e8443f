import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet, Text, View } from "react-native";
import { IconBell } from "@/assets/icons/notices";
import { useInterestKeywordsQuery } from "@/features/notifications/useInterestKeywordsQuery";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { keywordListVar } from "@/state/messages/notifications";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export function HeaderKeyword() {
  const navigate = useTypeCastedNavigate();
  const { length } = useReactiveVar(keywordListVar);
  const { isSuccess } = useInterestKeywordsQuery({ enabled: false });

  return (
    <View style={styles.row}>
      <IconBell />
      <Text style={styles.text}>
        등록된 관심 키워드{" "}
        {(length > 0 || isSuccess) && (
          <>
            <Text style={fonts.body.b15}>{length}</Text>개
          </>
        )}
      </Text>
      <PressArea
        reach={6}
        style={styles.button}
        onPress={() => navigate("ScreenKeywordSetting", { listTitle: "관심 키워드 설정" })}
      >
        <Text style={styles.label}>설정</Text>
      </PressArea>
    </View>
  );
}

const { gray } = colors;

const styles = StyleSheet.create({
  row: {
    height: 70,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingLeft: 20,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderBottomColor: gray.gray200,
  },
  text: { ...fonts.body.l15, flex: 1, color: gray.gray900 },
  button: {
    height: 34,
    justifyContent: "center",
    paddingHorizontal: 14,
    borderRadius: 4,
    backgroundColor: gray.gray200,
  },
  label: { ...fonts.body.m13, color: gray.gray900 },
});
