import { ScrollView, StyleSheet, Text, View } from "react-native";
import { ContentField } from "@/features/postWriting/pieces/ContentField";
import { ReviewFormHeader } from "@/features/reviews/form/ReviewFormHeader";
import { ReviewImageRegister } from "@/features/reviews/form/ReviewImageRegister";
import { ReviewItemCard } from "@/features/reviews/form/ReviewItemCard";
import { useScreenReviewForm } from "@/features/reviews/form/useScreenReviewForm";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { KeyboardStickyView } from "@/ui/popup/layer/KeyboardStickyView";

/** A buyer's review of a purchased item, which appears in the community as a post. */
export function ScreenReviewForm() {
  const { item, postId, content, setContent, isActive, save } = useScreenReviewForm();

  return (
    <VeskRootView>
      <KeyboardStickyView>
        <ReviewFormHeader isActive={isActive} onSave={save} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.body}
        >
          {item && <ReviewItemCard item={item} />}
          <ReviewImageRegister postId={postId} />
          <View style={styles.description}>
            <Text style={styles.label}>내용</Text>
            <ContentField
              value={content}
              placeholder="구매한 상품의 착용 이미지를 등록하고 스타일 리뷰를 공유해 주세요."
              returnKeyType="next"
              style={styles.text}
              onChangeText={setContent}
            />
          </View>
        </ScrollView>
      </KeyboardStickyView>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({
  body: { flexGrow: 1 },
  description: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingBottom: 20 },
  label: { ...fonts.body.b16, color: colors.gray.gray900 },
  text: { flexGrow: 1 },
});
