import { useRef } from "react";
import type { ScrollView } from "react-native";
import { ItemTextFieldList } from "@/features/selling/form/ItemTextFieldList";
import {
  useConfirmLosingEdits,
  useGetInitItemDraft,
  useGetMainDesigner,
  useItemDraftKeyboardEvent,
  useSetEssentialErrorMessage,
  useUpdateItemDraft,
} from "@/features/selling/form/lifecycle";
import { SellerTips } from "@/features/selling/form/SellerTips";
import { WarningBanner } from "@/features/selling/form/WarningBanner";
import { ItemDraftBottomSheet } from "@/features/selling/name/ItemDraftBottomSheet";
import { ItemImagesSelect } from "@/features/selling/photos/strip/ItemImagesSelect";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { useRouteParam } from "@/routes/useRouteParam";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** The form for a draft, and for editing an item that is on sale. */
export function ScreenItemDraft() {
  const scrollRef = useRef<ScrollView>(null);
  useGetMainDesigner();
  const itemId = useGetInitItemDraft(useRouteParam("ScreenItemDraft").item);
  useSetEssentialErrorMessage();
  useItemDraftKeyboardEvent();
  useUpdateItemDraft();
  useConfirmLosingEdits(itemId);

  return (
    <VeskRootView>
      <HeaderCommon title="판매 등록" />
      <KeyboardAwareScrollView ref={scrollRef} keyboardDismissMode="none" showsVerticalScrollIndicator={false}>
        <WarningBanner />
        <ItemImagesSelect />
        <SellerTips />
        <ItemTextFieldList scrollRef={scrollRef} />
      </KeyboardAwareScrollView>
      <ItemDraftBottomSheet />
    </VeskRootView>
  );
}
