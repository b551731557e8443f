import { appConfig } from "@/config/appConfig";
import type { CampaignSection } from "@/features/items/campaign/documents";

/** The tag under which the operator files the section of new arrivals. */
const NEW_IN_SECTION = appConfig.IS_DEVELOPMENT ? "CSNEWARRIVAL" : "";

/** A section's heading: its title, or its subtitle when that has no text. */
export function getTitleContents({ title, subTitle }: Pick<CampaignSection, "title" | "subTitle">) {
  return title.content ? title : subTitle;
}

export function isNewInSection(nameTag?: string): boolean {
  return nameTag === "new_in" || (Boolean(nameTag) && nameTag === NEW_IN_SECTION);
}

/** What the screen says of a section. One that shows a seller's pick is named after the seller. */
export function sectionInfoOf(section: CampaignSection) {
  const { content, fontHexColor, fontType } = getTitleContents(section);
  return {
    title: section.seller?.nickname || content,
    description: section.description ?? "",
    fontType,
    fontColor: fontHexColor || undefined,
    nameTag: section.nameTag,
  };
}
