import type { CampaignSection } from "@/api/graphql/documents/campaignSection";
import { buildSettings } from "@/config/appConfig";

/** Returns the title, or the subtitle if the title is empty. Undefined if either of them is missing. */
export function getTitleContents({ title, subTitle }: Pick<CampaignSection, "title" | "subTitle">) {
  if (!title || !subTitle) return undefined;
  return [title, subTitle].find(({ content }) => content);
}

export function isNewInSection(nameTag?: string | null): boolean {
  return nameTag === "new_in" || (Boolean(nameTag) && nameTag === buildSettings.newInSectionTag);
}

/** Returns the section's texts. The title of a seller's selection is the seller's name. */
export function sectionInfoOf(section: CampaignSection) {
  const heading = getTitleContents(section);
  return {
    title: section.seller?.nickname || heading?.content,
    description: section.description ?? "",
    fontType: heading?.fontType,
    fontColor: heading?.fontHexColor || undefined,
    nameTag: section.nameTag ?? "",
  };
}
