import { itemDto_ConditionFromJSON } from "@/api/protocol/records/item";
import type { RouteName } from "@/config/screenNames";
import { getDesigenrsForBrand, getParameterByName, listOf } from "@/navigation/links/linkText";
import { soon, type Target } from "@/navigation/links/target";
import { goToHome, type LinkNavigator } from "@/routes/linkNavigator";
import { closeFilter, defaultFilterData } from "@/state/slices/filter";
import { setStackParams } from "@/state/slices/interface";
import { setSearchItemListRequestQueriesAndCategories } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { textAfter } from "@/ui/format/link";
import { handleOpenBottomModal } from "@/ui/popup/bottomModal";

export const home: Target = (_link, app) => goToHome(app);

/** Home, turned to the deck that the link names. */
export const homeDeck: Target = ({ path }, app) => {
  goToHome(app);
  if (!path.includes("decks")) return;
  const deckId = textAfter(path, "decks/");
  store.dispatch(setStackParams({ stackType: "home", data: { deepLink: { deckId } } }));
};

/** The search with the link's words, categories, brands and grades. */
export const search: Target = ({ whole }, { navigate }) => {
  const query = getParameterByName("queries", whole);
  const categoryIds = listOf(getParameterByName("categoryIds", whole));
  const designerIds = getParameterByName("designerIds", whole) ?? "";
  const conditions = getParameterByName("conditions", whole);
  const brandTitle = getDesigenrsForBrand(designerIds);

  store.dispatch(
    setSearchItemListRequestQueriesAndCategories({ params: { queries: query ? [query] : [], categoryIds } }),
  );
  store.dispatch(
    closeFilter({
      filterType: "search",
      data: {
        ...(brandTitle && { designers: { buttonTitle: brandTitle, selectedDesignerIds: listOf(designerIds) } }),
        ...(conditions !== null && { conditions: gradesOf(conditions) }),
      },
    }),
  );
  navigate("StackSearch", { screen: "SearchScreen", params: { amplitudeAction: "deepLink" } });
};

/** An empty list restricts nothing, and lifts a restriction of before. */
function gradesOf(conditions: string) {
  const names = listOf(conditions);
  if (names.length === 0) return defaultFilterData.conditions;
  return { buttonTitle: names.join(", "), selectedConditions: names.map(itemDto_ConditionFromJSON) };
}

function openMyPage(screen: RouteName, { navigate }: LinkNavigator) {
  navigate("StackMy", { screen, initial: screen === "ScreenMy", pop: true });
}

export function goToAboutMyPage(screen: RouteName): Target {
  return (_link, app) => openMyPage(screen, app);
}

export const goToSellerLevel: Target = (_link, app) => {
  openMyPage("ScreenMySetting", app);
  soon(() => handleOpenBottomModal("SellerLevel"), 500);
};
