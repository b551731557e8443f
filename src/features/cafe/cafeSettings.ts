import { buildSettings, OPERATOR_URL } from "@/config/appConfig";

const { cafe } = buildSettings;

export const cafeApi = cafe.apiUrl || `${OPERATOR_URL}/cafe`;

/** Development builds always post here, not to the selected board. */
export const trialBoard = { clubId: cafe.trialClubId, menuId: cafe.trialMenuId };

export const TRADING_RULES = cafe.tradingRulesUrl || `${OPERATOR_URL}/cafe/articles/trading-rules`;
export const USED_CONDITION = cafe.usedConditionUrl || `${OPERATOR_URL}/cafe/articles/used-condition`;
