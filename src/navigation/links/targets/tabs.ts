import { itemDto_ConditionFromJSON } from "@/api/protocol/records/item";
import type { RouteName } from "@/config/screenNames";
import { getDesigenrsForBrand, getParameterByName, splitList } from "@/navigation/links/linkText";
import { openAfterTransition, type Target } from "@/navigation/links/target";
import { goToHome, type LinkNavigator } from "@/routes/linkNavigator";
import { closeFilter, defaultFilterData } from "@/state/slices/filter";
import { setStackParams } from "@/state/slices/interface";
import { setSearchItemListRequestQueriesAndCategories } from "@/state/slices/searchItemList";
import { store } from "@/state/store";
import { textAfter } from "@/ui/format/link";
import { handleOpenBottomModal } from "@/ui/overlay/bottomModal/bottomModal";

export const home: Target = (_link, app) => goToHome(app);

/** Opens Home, at the deck in the link if it has one. */
export const homeDeck: Target = ({ path }, app) => {
  goToHome(app);
  if (!path.includes("decks")) return;
  const deckId = textAfter(path, "decks/");
  store.dispatch(setStackParams({ stackType: "home", data: { deepLink: { deckId } } }));
};

/** Opens the search with the link's words, categories, brands and conditions. */
export const search: Target = ({ whole }, { navigate }) => {
  const query = getParameterByName("queries", whole);
  const categoryIds = splitList(getParameterByName("categoryIds", whole));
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
        ...(brandTitle && { designers: { buttonTitle: brandTitle, selectedDesignerIds: splitList(designerIds) } }),
        ...(conditions !== null && { conditions: createConditionFilter(conditions) }),
      },
    }),
  );
  navigate("StackSearch", { screen: "SearchScreen", params: { amplitudeAction: "deepLink" } });
};

/** An empty list resets the filter. */
function createConditionFilter(conditions: string) {
  const names = splitList(conditions);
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
  openAfterTransition(() => handleOpenBottomModal("SellerLevel"), 500);
};
