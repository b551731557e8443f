import { type BrandModel, brandModelTable } from "@/features/search/suggestions/brandModelTable";

/**
 * Returns the models to suggest, most popular first: all models of the given brand, or, without a brand, those whose
 * name contains the typed text.
 */
export function suggestModels(typed: string, designerId?: string | null, limit?: number): BrandModel[] {
  return brandModelTable
    .filter((model) => (designerId ? model.id === designerId : model.name__1.includes(typed)))
    .sort((one, other) => other.count - one.count)
    .slice(0, limit === undefined ? undefined : Math.max(0, limit));
}
