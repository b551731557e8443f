import { useEffect, useRef } from "react";
import type { ScrollView } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { EnumAmplitudeReferral } from "@/analytics/values";
import type { BrandSelection } from "@/features/brands/page/useBrandSelection";
import { CategoryTab, CategoryTabs } from "@/features/filters/strips/CategoryTabs";
import { hideKeyboard } from "@/platform/keyboard";

export function BrandEndCategory({ selection }: { selection: BrandSelection }) {
  const { categories, categoryIdx, chooseCategory, keyword } = selection;
  const logEvent = useLogEvent();
  const scroller = useRef<ScrollView>(null);

  useEffect(() => {
    if (categoryIdx <= categories.length / 2) scroller.current?.scrollTo({ x: 0 });
    else scroller.current?.scrollToEnd();
  }, [categoryIdx, categories.length]);

  function choose(name: string, index: number) {
    hideKeyboard();
    logEvent({
      event_id: EnumBrazeEventIds.TapCategoryFilter,
      screen: EnumAmplitudeReferral.DesignerEndPage,
      category: name || "모두보기",
      keyword,
    });
    chooseCategory(index);
  }

  return (
    <CategoryTabs ref={scroller}>
      {categories.map(({ id, name }, index) => (
        <CategoryTab key={id} name={name} isActive={index === categoryIdx} onPress={() => choose(name, index)} />
      ))}
    </CategoryTabs>
  );
}
