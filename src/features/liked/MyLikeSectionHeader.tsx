import { useReactiveVar } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { EnumMyLikeTabType } from "@/features/liked/myLikeTab";
import { useFollowBadge } from "@/features/liked/useFollowBadge";
import { useKeywordBadge } from "@/features/liked/useKeywordBadge";
import { notiVar } from "@/state/messages/notifications";
import { TabBar } from "@/ui/tabs/TabBar";

const tabs = [EnumMyLikeTabType.MyFollow, EnumMyLikeTabType.MyKeyword];

interface MyLikeSectionHeaderProps {
  tabType: EnumMyLikeTabType;
  onChangeTab: (tab: EnumMyLikeTabType) => void;
}

/** The two tabs. A dot marks a tab with new items. */
export function MyLikeSectionHeader({ tabType, onChangeTab }: MyLikeSectionHeaderProps) {
  const { isUnreadFollow, unreadKeywordCount } = useReactiveVar(notiVar);
  const { getIsNewKeyword, isNew } = useKeywordBadge();
  const { getIsNewFollow } = useFollowBadge();
  const isFocused = useIsFocused();

  // biome-ignore lint/correctness/useExhaustiveDependencies: must run again when the focus or the answer changes
  useEffect(() => {
    getIsNewKeyword();
    getIsNewFollow().catch(() => undefined);
  }, [isFocused, isNew, getIsNewKeyword, getIsNewFollow]);

  return (
    <TabBar
      labels={["상품", "키워드"]}
      hasNews={[isUnreadFollow, unreadKeywordCount > 0]}
      index={tabs.indexOf(tabType)}
      onPress={(index) => onChangeTab(tabs[index] ?? tabType)}
    />
  );
}
