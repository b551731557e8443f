import type { CampaignSection } from "@/api/graphql/documents/campaignSection";
import { buildSettings } from "@/config/appConfig";

/** A section's heading: its title, or its subtitle when that has no text. A section that lacks either has none. */
export function getTitleContents({ title, subTitle }: Pick<CampaignSection, "title" | "subTitle">) {
  if (!title || !subTitle) return undefined;
  return [title, subTitle].find(({ content }) => content);
}

export function isNewInSection(nameTag?: string | null): boolean {
  return nameTag === "new_in" || (Boolean(nameTag) && nameTag === buildSettings.newInSectionTag);
}

/** What the screen says of a section. One that shows a seller's pick is named after the seller. */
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
