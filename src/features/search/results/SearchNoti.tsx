import { memo } from "react";
import type { EnumAmplitudeReferral } from "@/analytics/values";
import { HeaderShortcuts } from "@/features/notifications/HeaderShortcuts";

interface SearchNotiProps {
  isHidden: boolean;
  screen: EnumAmplitudeReferral;
}

/** The header's shortcuts, which make room for a keyword. */
export const SearchNoti = memo(function SearchNoti({ isHidden, screen }: SearchNotiProps) {
  return isHidden ? null : <HeaderShortcuts screen={screen} />;
});
