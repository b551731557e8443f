import { View } from "react-native";
import { CardListLoading } from "@/ui/loading/CardListLoading";
import { SkeletonCardList } from "@/ui/loading/SkeletonCardList";
import { SkeletonShortcutCardList } from "@/ui/loading/SkeletonShortcutCardList";
import { Spinner } from "@/ui/loading/Spinner";
import { ThreeColumnContainerLoading } from "@/ui/loading/ThreeColumnContainerLoading";
import { Case } from "./Case";

export function LoadingChapter() {
  return (
    <View>
      <Case name="Spinner">
        <View style={{ height: 60 }}>
          <Spinner />
        </View>
      </Case>
      <Case name="SkeletonShortcutCardList">
        <SkeletonShortcutCardList />
      </Case>
      <Case name="ThreeColumnContainerLoading">
        <ThreeColumnContainerLoading numberOfRows={1} addCardColumn />
      </Case>
      <Case name="SkeletonCardList">
        <SkeletonCardList />
      </Case>
      <Case name="CardListLoading">
        <CardListLoading />
      </Case>
    </View>
  );
}
