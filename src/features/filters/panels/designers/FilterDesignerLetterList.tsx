import { LetterStrip } from "@/features/filters/panels/designers/LetterStrip";
import type { SelectionProps } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";

const designerLists = selectDesignerList();

export function FilterDesignerLetterList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { letters } = useAppSelector(designerLists).data;
  const { selectedLetter, letterPresses } = filterSelectedDesigner;

  const choose = (letter: string) =>
    setFilterSelectedDesigner({
      ...filterSelectedDesigner,
      selectedLetter: letter,
      letterPresses: letterPresses + 1,
    });

  return <LetterStrip letters={letters} chosen={selectedLetter} onChoose={choose} />;
}
