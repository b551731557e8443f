import { EnumMyTabMenuType } from "@/state/person/myPage";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useReactiveVar } from "@apollo/client/react";
import { myTapMenuColorVar } from "@/state/person/myPage";
import { EnumScreenNames } from "@/config/screenNames";
import { TabBar } from "@/ui/tabs/TabBar";
import { StyleSheet } from "react-native";

interface TabMenuUserProps {
  myTabMenu: EnumMyTabMenuType;
  setMyTabMenu: (tab: EnumMyTabMenuType) => void;
  scrollToTop: () => void;
  scrollToTopWithoutAnimation: () => void;
}

const { MyShoppingItem, MyMomentItem, MyCommissionItem } = EnumMyTabMenuType;

export function TabMenuUser({ myTabMenu, setMyTabMenu, scrollToTop, scrollToTopWithoutAnimation }: TabMenuUserProps) {
  const navigate = useTypeCastedNavigate();
  const isOverContent = useReactiveVar(myTapMenuColorVar);

  const show = (tab: EnumMyTabMenuType, scroll: () => void) => () => {
    scroll();
    setMyTabMenu(tab);
  };

  const tabs = [
    { type: MyShoppingItem, label: "쇼핑", open: show(MyShoppingItem, scrollToTop) },
    { type: MyMomentItem, label: "스타일", open: show(MyMomentItem, scrollToTopWithoutAnimation) },
    { type: MyCommissionItem, label: "위탁 / 매입", open: () => navigate(EnumScreenNames.ScreenDidiRerud) },
  ];

  return (
    <TabBar
      labels={tabs.map(({ label }) => label)}
      index={tabs.findIndex(({ type }) => type === myTabMenu)}
      style={!isOverContent && styles.clear}
      onPress={(index) => tabs[index]?.open()}
    />
  );
}

const styles = StyleSheet.create({ clear: { backgroundColor: "transparent" } });
