import type { ItemDto } from "@/api/protocol/records/item";
import type { ScreenName } from "@/navigation/screenNames";

/** What opening the product page hands over; `itemDtoData` is drawn until the page's own answer is there. */
export interface ProductDetailParams {
  id: string;
  itemDtoData?: ItemDto;
  previousScreen?: ScreenName;
}

/** For a route that is itself a navigator: which of its screens to open. */
export interface NavigatorParams {
  screen?: ScreenName;
  params?: object;
  /** False keeps the navigator's first screen beneath the one that opens. */
  initial?: boolean;
}

interface ParamsOfScreens {
  ScreenProductDetail: ProductDetailParams;
  NavigatorTabMain: NavigatorParams | undefined;
  StackHome: NavigatorParams | undefined;
  StackSearch: NavigatorParams | undefined;
  StackSell: NavigatorParams | undefined;
  StackMyLike: NavigatorParams | undefined;
  StackMy: NavigatorParams | undefined;
}

export type ScreenParams = {
  [Name in ScreenName]: Name extends keyof ParamsOfScreens ? ParamsOfScreens[Name] : object | undefined;
};
