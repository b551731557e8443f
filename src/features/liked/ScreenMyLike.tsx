import { useAtom } from "jotai";
import { MyLikeFollow } from "@/features/liked/items/MyLikeFollow";
import { MyLikeKeyword } from "@/features/liked/keywords/MyLikeKeyword";
import { MyLikeSectionHeader } from "@/features/liked/MyLikeSectionHeader";
import { EnumMyLikeTabType, MyLikeTab } from "@/features/liked/myLikeTab";
import { PersonalPage } from "@/features/liked/PersonalPage";

/** The user's liked items, and the items that match their keywords. */
export function Dev_ScreenMyLikeItems() {
  const [tab, setTab] = useAtom(MyLikeTab);

  return (
    <PersonalPage title="관심">
      <MyLikeSectionHeader tabType={tab} onChangeTab={setTab} />
      {tab === EnumMyLikeTabType.MyFollow ? <MyLikeFollow /> : <MyLikeKeyword />}
    </PersonalPage>
  );
}
