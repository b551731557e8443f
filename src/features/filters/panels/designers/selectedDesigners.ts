import type { DesignerDto } from "@/api/protocol/records/catalogue";

export interface SelectedDesigners {
  /** Where the list of brands stands. */
  selectedLetter: string;
  /** Counts the presses on letters: the same one brings the list back from wherever it was scrolled to. */
  letterPresses: number;
  /** In the order in which they were chosen. */
  selectedDesigners: DesignerDto[];
  /** The one last chosen by its picture: the list moves to it. */
  selectedMainDesigner?: DesignerDto;
}

export interface SelectionProps {
  filterSelectedDesigner: SelectedDesigners;
  setFilterSelectedDesigner: (selection: SelectedDesigners) => void;
}

export function isSelected({ selectedDesigners }: SelectedDesigners, { id }: DesignerDto): boolean {
  return selectedDesigners.some((designer) => designer.id === id);
}

/** Takes a brand in, or out again. */
export function withToggled(selection: SelectedDesigners, designer: DesignerDto): SelectedDesigners {
  const { selectedDesigners } = selection;
  return {
    ...selection,
    selectedDesigners: isSelected(selection, designer)
      ? selectedDesigners.filter(({ id }) => id !== designer.id)
      : [...selectedDesigners, designer],
  };
}
