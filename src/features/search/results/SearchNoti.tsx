import { memo } from "react";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { HeaderShortcuts } from "@/features/notifications/HeaderShortcuts";

interface SearchNotiProps {
  isHidden: boolean;
  screen: EnumAmplitudeReferral;
}

/** The shortcuts in the header. They are hidden if there is a keyword. */
export const SearchNoti = memo(function SearchNoti({ isHidden, screen }: SearchNotiProps) {
  return isHidden ? null : <HeaderShortcuts screen={screen} />;
});
