import { type BrandModel, brandModelTable } from "@/features/search/suggestions/brandModelTable";

/**
 * The models to suggest, the most wanted first: those of the brand that the text means, and only without one those whose
 * own name has the text in it. Without a limit, all of them.
 */
export function modelsFor(typed: string, designerId?: string | null, limit?: number): BrandModel[] {
  return brandModelTable
    .filter((model) => (designerId ? model.id === designerId : model.name__1.includes(typed)))
    .sort((one, other) => other.count - one.count)
    .slice(0, limit === undefined ? undefined : Math.max(0, limit));
}
