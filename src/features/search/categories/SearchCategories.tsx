import { CategoryTab, CategoryTabs } from "@/features/filters/strips/CategoryTabs";
import { ALL_CATEGORIES, useSearchCategories } from "@/features/search/categories/useSearchCategories";

export function SearchCategories() {
  const { searchCategoryList, selectedCategoryIds, selectedCategory, onPressCategory, categoriesScrollRef } =
    useSearchCategories();

  return (
    <CategoryTabs ref={categoriesScrollRef}>
      <CategoryTab
        name={ALL_CATEGORIES}
        isActive={selectedCategoryIds.length === 0}
        onPress={() => onPressCategory()}
      />
      {searchCategoryList.data.categories.map((category, index) => (
        <CategoryTab
          key={category.id}
          name={category.nameForKorean}
          isActive={selectedCategory(category)}
          onPress={() => onPressCategory(category, index)}
        />
      ))}
    </CategoryTabs>
  );
}
