import { useReactiveVar } from "@apollo/client/react";
import { StyleSheet } from "react-native";
import { EnumScreenNames } from "@/config/screenNames";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { EnumMyTabMenuType, myTapMenuColorVar } from "@/state/user/myPage";
import { TabBar } from "@/ui/tabs/TabBar";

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
