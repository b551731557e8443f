import type { CurationSnapshot } from "@/features/items/campaign/filter/filterCuration";

/** What each panel of the filter sheet is handed. */
export interface PanelProps {
  /** What is applied now. Whatever one changes in a panel counts once it is applied. */
  applied: CurationSnapshot;
  /** Whether the section shows new arrivals. */
  newIn: boolean;
  onApply: (choice: Partial<CurationSnapshot>) => void;
}
