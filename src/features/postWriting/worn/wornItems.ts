import {
  PcMomentRegistrationModalBrandInfo,
  PcPdMomentRegistrationModalCatergoryInfo,
} from "@/features/postWriting/worn/steps";
import { type MomentLineup, PcPdCatergoryVar, PcPdDesignerVar } from "@/state/messages/community";
import { PcPdMomentRegistrationItemModels, type WornItem } from "@/state/writing/postDraft";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

const brandWithId = (id?: string | null) => PcPdDesignerVar().find((brand) => brand.id === id);

function addToCategory(categoryId: string, categoryName: string, item: WornItem) {
  const groups = PcPdMomentRegistrationItemModels();
  const group = groups.find((other) => other.categoryId === categoryId);
  if (!group) {
    PcPdMomentRegistrationItemModels([...groups, { categoryId, categoryName, designersAndLineups: [item] }]);
    return;
  }

  const key = item.lineupId ? "lineupId" : "lineupName";
  if (group.designersAndLineups.some((other) => other[key] === item[key])) {
    handleOpenToastMessage("이미 등록된 착용아이템입니다.");
    return;
  }
  const extendedGroup = { ...group, designersAndLineups: [...group.designersAndLineups, item] };
  PcPdMomentRegistrationItemModels(groups.map((other) => (other === group ? extendedGroup : other)));
}

/** Adds a model of the catalogue to its own category, even if the user had selected another one. */
export function addLineup({ id, name, designerId, categoryIds, image }: MomentLineup) {
  const brand = brandWithId(designerId);
  const category = PcPdCatergoryVar().find((other) => other.id === categoryIds);
  addToCategory(categoryIds ?? "", category?.name ?? "", {
    designerId: designerId ?? "",
    designerName: brand?.name ?? "",
    lineupId: id,
    lineupName: name,
    image: image ?? brand?.designerImage,
  });
}

export function addTypedModel(lineupName: string) {
  const brand = PcMomentRegistrationModalBrandInfo();
  const category = PcPdMomentRegistrationModalCatergoryInfo();
  if (!brand || !category) return;
  const image = brandWithId(brand.id)?.designerImage;
  addToCategory(category.id, category.name, { designerId: brand.id, designerName: brand.name, lineupName, image });
}

/** Also removes the category if it has no items left. */
export function deleteWornItem(item: WornItem) {
  handleOpenToastMessage("착용 아이템이 삭제되었습니다.");
  const groups = PcPdMomentRegistrationItemModels().map((group) => ({
    ...group,
    designersAndLineups: group.designersAndLineups.filter((other) => other !== item),
  }));
  PcPdMomentRegistrationItemModels(groups.filter(({ designersAndLineups }) => designersAndLineups.length > 0));
}
