import type { DesignerDto } from "@/api/protocol/records/catalogue";

export interface SelectedDesigners {
  selectedLetter: string;
  /** Counts the presses on letters, so that a second press on the same letter scrolls back to it. */
  letterPresses: number;
  /** In the order of selection. */
  selectedDesigners: DesignerDto[];
  /** The brand last selected by its picture. The list scrolls to it. */
  selectedMainDesigner?: DesignerDto;
}

export interface SelectionProps {
  filterSelectedDesigner: SelectedDesigners;
  setFilterSelectedDesigner: (selection: SelectedDesigners) => void;
}

export function isSelected({ selectedDesigners }: SelectedDesigners, { id }: DesignerDto): boolean {
  return selectedDesigners.some((designer) => designer.id === id);
}

export function withToggled(selection: SelectedDesigners, designer: DesignerDto): SelectedDesigners {
  const { selectedDesigners } = selection;
  return {
    ...selection,
    selectedDesigners: isSelected(selection, designer)
      ? selectedDesigners.filter(({ id }) => id !== designer.id)
      : [...selectedDesigners, designer],
  };
}
