import { useReactiveVar } from "@apollo/client/react";
import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import { RequiredTermsSheet } from "@/features/paymentTerms/RequiredTermsSheet";
import { DraftItem } from "@/features/selling/drafts/DraftItem";
import { type DraftRow, draftsFailedVar, refreshDrafts } from "@/features/selling/drafts/draftList";
import type { Drafts } from "@/features/selling/drafts/useDraftTab";
import { usePressDraftItemHandler } from "@/features/selling/drafts/usePressDraftItemHandler";
import { useSellMainScroll } from "@/features/selling/tab/useSellMainScroll";
import { useRefreshing } from "@/state/serverLists/useRefreshing";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskButton } from "@/ui/button/VeskButton";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { SHOW_NEW_ITEMS_AT_TOP } from "@/ui/list/showNewItemsAtTop";
import { RefreshControl } from "@/ui/refresh/RefreshControl";

interface DraftTabProps {
  drafts: Drafts;
  isShown: boolean;
  onPressWrite: () => void;
}

export function DraftTab({ drafts, isShown, onPressWrite }: DraftTabProps) {
  const { rows, selectedIds } = drafts;
  const list = useRef<FlashListRef<DraftRow>>(null);
  const { onPressItem, registerMethod } = usePressDraftItemHandler(drafts);
  const [refreshing, onRefresh] = useRefreshing(refreshDrafts);
  useSellMainScroll(() => list.current?.scrollToOffset({ offset: 0, animated: true }), isShown);

  return (
    <>
      <FlashList
        ref={list}
        data={rows}
        extraData={selectedIds}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <DraftItem
            item={item}
            isEditabled={selectedIds !== undefined}
            isSelected={selectedIds?.includes(item.id) ?? false}
            onPressItem={onPressItem}
          />
        )}
        ListEmptyComponent={<EmptyComponent isSignedIn={drafts.isSignedIn} />}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
        maintainVisibleContentPosition={SHOW_NEW_ITEMS_AT_TOP}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <View style={styles.bar}>
        {selectedIds ? <DeleteDraftItemsButtom drafts={drafts} /> : <GoToSellButton onPressButton={onPressWrite} />}
      </View>
      <RequiredTermsSheet onAgreed={registerMethod} />
    </>
  );
}

function EmptyComponent({ isSignedIn }: { isSignedIn: boolean }) {
  if (useReactiveVar(draftsFailedVar)) {
    return <FailureNotice message="임시 저장글을 불러오지 못했습니다." onRetry={refreshDrafts} style={styles.empty} />;
  }
  return (
    <View style={styles.empty}>
      <Text style={styles.emptyText}>
        {isSignedIn
          ? "임시 저장된 판매글이 없습니다.\n지금 바로 직접 내 명품을 판매해 보세요."
          : "지금 바로\n직접 내 명품을 판매해보세요."}
      </Text>
    </View>
  );
}

function GoToSellButton({ onPressButton }: { onPressButton: () => void }) {
  return <VeskButton text="판매글 작성하기" sizeType="XLarge" onPress={onPressButton} />;
}

function DeleteDraftItemsButtom({ drafts }: { drafts: Drafts }) {
  return (
    <>
      <VeskButton text="취소" sizeType="XLarge" colorType="Ghost" onPress={drafts.stopDeleting} />
      <VeskButton
        text="삭제"
        sizeType="XLarge"
        colorType={drafts.selectedIds?.length ? "Black" : "Disabled"}
        onPress={drafts.deleteSelected}
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
  bar: { flexDirection: "row", gap: 10, paddingVertical: 12, paddingHorizontal: 20 },
  empty: { height: 500, justifyContent: "center" },
  emptyText: { ...fonts.bodyText.regular15, textAlign: "center", color: colors.gray.gray600 },
});
