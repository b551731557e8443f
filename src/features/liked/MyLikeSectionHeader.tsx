import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useAtomValue } from "jotai";
import { useEffect } from "react";
import { EnumMyLikeTabType } from "@/features/liked/myLikeTab";
import { useFollowBadge } from "@/features/liked/useFollowBadge";
import { useKeywordBadge } from "@/features/liked/useKeywordBadge";
import { notiAtom, notiVar } from "@/state/messages/notifications";
import { TabBar } from "@/ui/tabs/TabBar";

const tabs = [EnumMyLikeTabType.MyFollow, EnumMyLikeTabType.MyKeyword];

interface MyLikeSectionHeaderProps {
  tabType: EnumMyLikeTabType;
  onChangeTab: (tab: EnumMyLikeTabType) => void;
}

/** The two tabs, each with a dot while it holds something new. */
export function MyLikeSectionHeader({ tabType, onChangeTab }: MyLikeSectionHeaderProps) {
  const { isUnreadFollow } = useReactiveVar(notiVar);
  const { unreadKewordNotificationCount } = useAtomValue(notiAtom);
  const { getIsNewKeyword, isNew } = useKeywordBadge();
  const { getIsNewFollow } = useFollowBadge();
  const isFocused = useIsFocused();

  // biome-ignore lint/correctness/useExhaustiveDependencies: again with every change of the focus and of the answer
  useEffect(() => {
    getIsNewKeyword();
    getIsNewFollow().catch(() => undefined);
  }, [isFocused, isNew, getIsNewKeyword, getIsNewFollow]);

  return (
    <TabBar
      labels={["상품", "키워드"]}
      hasNews={[isUnreadFollow, unreadKewordNotificationCount > 0]}
      index={tabs.indexOf(tabType)}
      onPress={(index) => onChangeTab(tabs[index] ?? tabType)}
    />
  );
}
