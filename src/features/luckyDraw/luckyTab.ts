import { makeVar } from "@apollo/client/cache";

export const EnumLuckyTabMenuType = { Proceeding: "Proceeding", Calender: "Calender" } as const;
export type EnumLuckyTabMenuType = keyof typeof EnumLuckyTabMenuType;

export const luckyTabMenuVar = makeVar<{ luckyTabMenuType: EnumLuckyTabMenuType }>({ luckyTabMenuType: "Proceeding" });

export function handleLuckyTabVarChangeType(luckyTabMenuType: EnumLuckyTabMenuType) {
  luckyTabMenuVar({ luckyTabMenuType });
}
