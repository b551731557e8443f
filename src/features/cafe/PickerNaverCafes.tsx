import type { ResultOf } from "gql.tada";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import type { USER_LIST_ORADEL_CAFE_BOARD_URL } from "@/api/graphql/documents/community";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownUpBlack } from "@/assets/icons/arrows";
import { IconicCheck2_5 } from "@/assets/icons/checks";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

export type CafeBoardLink = ResultOf<typeof USER_LIST_ORADEL_CAFE_BOARD_URL>["userListOradelCafeBoardUrl"][number];

interface PickerNaverCafesProps {
  options: CafeBoardLink[];
  selectedLinkModel?: CafeBoardLink;
  setSelectedLinkModel: (board: CafeBoardLink) => void;
}

/** A dropdown list of boards that opens over the content below. */
export function PickerNaverCafes({ options, selectedLinkModel: chosen, setSelectedLinkModel }: PickerNaverCafesProps) {
  const [isOpen, setIsOpen] = useState(false);

  function choose(board: CafeBoardLink) {
    setIsOpen(false);
    setSelectedLinkModel(board);
  }

  return (
    <View style={styles.picker}>
      <PressArea aria-expanded={isOpen} style={styles.box} onPress={() => setIsOpen(!isOpen)}>
        <Text style={[styles.text, !chosen && styles.placeholder]}>{chosen?.name ?? "게시판 선택"}</Text>
        {isOpen ? <BtnArrowDropdownUpBlack /> : <BtnArrowDropdownDownBlack />}
      </PressArea>
      {isOpen && (
        <ScrollView style={styles.list}>
          {options.map((board) => (
            <OptionNaverCafe
              key={board.name + board.url}
              linkModel={board}
              selectedLinkModel={chosen}
              handleClick={choose}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

interface OptionNaverCafeProps {
  linkModel: CafeBoardLink;
  selectedLinkModel?: CafeBoardLink;
  handleClick: (board: CafeBoardLink) => void;
}

function OptionNaverCafe({ linkModel, selectedLinkModel, handleClick }: OptionNaverCafeProps) {
  const isChosen = linkModel.name === selectedLinkModel?.name && linkModel.url === selectedLinkModel.url;

  return (
    <PressArea style={styles.option} onPress={() => handleClick(linkModel)}>
      <Text style={[styles.text, isChosen && styles.chosen]}>{linkModel.name}</Text>
      {isChosen && <IconicCheck2_5 color={colors.red.red800} />}
    </PressArea>
  );
}

const border = { borderWidth: 1, borderRadius: 2, borderColor: colors.gray.gray400 };
const row = {
  flexDirection: "row",
  alignItems: "center",
  justifyContent: "space-between",
  paddingHorizontal: 16,
} as const;

const styles = StyleSheet.create({
  picker: { zIndex: 1 },
  box: { ...row, ...border, height: 48 },
  list: { ...border, position: "absolute", top: 52, left: 0, right: 0, maxHeight: 310, backgroundColor: colors.white },
  option: { ...row, height: 44 },
  text: { ...fonts.bodyText.regular15, color: colors.gray.gray900 },
  placeholder: { color: colors.gray.gray500 },
  chosen: { color: colors.red.red800 },
});
