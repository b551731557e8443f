import { Fragment } from "react";
import { StyleSheet } from "react-native";
import { IconArrowStep } from "@/assets/icons/arrows";
import {
  type EarlierStep,
  type EnumItemDraftBottomSheetType,
  handleResetUploadItemModal,
} from "@/features/selling/name/pickerState";
import type { ItemNaming } from "@/state/selling/draft";
import {
  BreadcrumbNavigationButton,
  BreadcrumbNavigationContainer,
  BreadcrumbNavigationText,
  IconArrow,
} from "@/ui/popup/sheet/header";

const headers: Record<EnumItemDraftBottomSheetType, { passed: EarlierStep[]; title: string }> = {
  BRAND: { passed: [], title: "판매 상품의 브랜드를 선택하세요." },
  CATEGORY: { passed: ["BRAND"], title: "카테고리" },
  MODEL: { passed: ["BRAND", "CATEGORY"], title: "모델명" },
  SIZE_TYPE: { passed: ["BRAND", "CATEGORY", "MODEL"], title: "사이즈/종류" },
  TEXT_FIELD: { passed: ["BRAND", "CATEGORY", "MODEL"], title: "모델명" },
};

/** The picks so far, each of which leads back to its step, and what is asked now. */
export function BottomSheetHeader({ step, picks }: { step: EnumItemDraftBottomSheetType; picks: ItemNaming }) {
  const { passed, title } = headers[step];
  const names = { BRAND: picks.designers?.[0]?.name, CATEGORY: picks.category?.name, MODEL: picks.lineup?.name };

  return (
    <BreadcrumbNavigationContainer>
      {passed
        .filter((earlier) => names[earlier])
        .map((earlier) => (
          <Fragment key={earlier}>
            <BreadcrumbNavigationButton
              reach={20}
              style={styles.crumb}
              onPress={() => handleResetUploadItemModal(earlier)}
            >
              <BreadcrumbNavigationText nextStep numberOfLines={1}>
                {names[earlier]}
              </BreadcrumbNavigationText>
            </BreadcrumbNavigationButton>
            <IconArrow>
              <IconArrowStep />
            </IconArrow>
          </Fragment>
        ))}
      <BreadcrumbNavigationText role="heading" style={styles.title}>
        {title}
      </BreadcrumbNavigationText>
    </BreadcrumbNavigationContainer>
  );
}

const styles = StyleSheet.create({ crumb: { flexShrink: 1 }, title: { flexShrink: 0 } });
