import type { DesignerDto } from "@/api/protocol/records/catalogue";
import { designerImageUrl } from "@/features/filters/designerImageUrl";
import { BrandImage, BrandImageRow } from "@/features/filters/panels/designers/BrandImageRow";
import { isSelected, type SelectionProps, withToggled } from "@/features/filters/panels/designers/selectedDesigners";
import { selectDesignerList, useAppSelector } from "@/state/store";

const designerLists = selectDesignerList();

/** The main brands as pictures. */
export function FilterDesignerMainList({ filterSelectedDesigner, setFilterSelectedDesigner }: SelectionProps) {
  const { designers } = useAppSelector(designerLists).data.mainDesignerList;

  function choose(designer: DesignerDto) {
    const selectedMainDesigner = isSelected(filterSelectedDesigner, designer) ? undefined : designer;
    setFilterSelectedDesigner({ ...withToggled(filterSelectedDesigner, designer), selectedMainDesigner });
  }

  return (
    <BrandImageRow gap={12}>
      {designers.map((designer) => (
        <BrandImage
          key={designer.id}
          name={designer.nameForKorean || designer.name}
          imageUrl={designerImageUrl(designer)}
          diameter={52}
          onPress={() => choose(designer)}
        />
      ))}
    </BrandImageRow>
  );
}
