import { makeVar } from "@apollo/client/cache";
import { NotificationDto_ViewType } from "@/api/protocol/records/notification";
import { EnumTabMenuType } from "@/state/user/myPage";

export const centreTabs = [EnumTabMenuType.Activity, EnumTabMenuType.Keyword] as const;
export type CentreTab = (typeof centreTabs)[number];

export const viewTypeOf = { Activity: NotificationDto_ViewType.ACTIVITY, Keyword: NotificationDto_ViewType.KEYWORD };

/** The selected tab. It is kept when the notification centre closes. */
export const tabNotiVar = makeVar<{ tabNotiType: CentreTab }>({ tabNotiType: EnumTabMenuType.Activity });

export function handleTabNotiVarChangeType(tabNotiType: CentreTab) {
  tabNotiVar({ tabNotiType });
}
