import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { designerImageUrl } from "@/features/filters/designerImageUrl";
import { BrandDisc, BrandDiscs } from "@/features/filters/panels/designers/BrandDiscs";
import { isSelected, type SelectionProps, withToggled } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";

const designerLists = selectDesignerList();

/** The brands that the shop puts first, by their pictures. */
export function FilterDesignerMainList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { designers } = useAppSelector(designerLists).data.mainDesignerList;

  function choose(designer: DesignerDto) {
    const selectedMainDesigner = isSelected(filterSelectedDesigner, designer) ? undefined : designer;
    setFilterSelectedDesigner({ ...withToggled(filterSelectedDesigner, designer), selectedMainDesigner });
  }

  return (
    <BrandDiscs gap={12}>
      {designers.map((designer) => (
        <BrandDisc
          key={designer.id}
          name={designer.nameForKorean || designer.name}
          imageUrl={designerImageUrl(designer)}
          diameter={52}
          onPress={() => choose(designer)}
        />
      ))}
    </BrandDiscs>
  );
}
