import type { NavigationState, PartialState } from "@react-navigation/native";
import type { StackScreens } from "@/navigation/navigators/stackScreens";
import type { Phone } from "./Phone";
import type { GivenToSheets, Kind } from "./table";

/** How the app is asked for one kind of thing, and how it tells that the thing is open. */
interface Host<Given> {
  open(phone: Phone, name: never, given: Given | undefined): void;
  isOpen(phone: Phone, name: never): boolean;
}

const stacks = (phone: Phone) =>
  phone.module<typeof import("@/navigation/navigators/stackScreens")>("@/navigation/navigators/stackScreens");
const bottomModal = (phone: Phone) => phone.module<typeof import("@/ui/popup/bottomModal")>("@/ui/popup/bottomModal");
const modalStack = (phone: Phone) => phone.module<typeof import("@/ui/popup/modalStack")>("@/ui/popup/modalStack");
const popup = (phone: Phone) => phone.module<typeof import("@/ui/popup/confirmPopup")>("@/ui/popup/confirmPopup");
const inPage = (phone: Phone) =>
  phone.module<typeof import("@/ui/popup/bottomModalInPage")>("@/ui/popup/bottomModalInPage");

/** The tab that has to be chosen first; none for a route that opens over all tabs. */
function tabOf(phone: Phone, route: string): string | undefined {
  const { tabWrapperScreens, homeScreens, searchScreens, sellScreens, myLikeScreens, myScreens } = stacks(phone);
  const holds = (screens: StackScreens) => screens.some(([name]) => name === route);
  const tabs = {
    StackHome: homeScreens,
    StackSearch: searchScreens,
    StackSell: sellScreens,
    StackMyLike: myLikeScreens,
    StackMy: myScreens,
  };
  return holds(tabWrapperScreens) ? undefined : Object.entries(tabs).find(([, screens]) => holds(screens))?.[0];
}

/** The route in focus, and the navigators around it. */
function focused(state: NavigationState | PartialState<NavigationState> | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...focused(route.state)] : [];
}

const popups: Host<GivenToSheets["popupBodies"]> = {
  open: (phone, category, given) => popup(phone).handleModalVarPop({ open: true, category, ...given }),
  isOpen(phone, name) {
    const { open, category } = popup(phone).modalVar().popModal;
    return open && category === name;
  },
};

export const hosts: { [Name in Kind]: Host<(GivenToSheets & { routes: object })[Name]> } = {
  routes: {
    open(phone, name: string, params) {
      const tab = tabOf(phone, name);
      if (!tab) return phone.navigation.navigate(name, params);
      const inTab = { screen: name, params, pop: true };
      phone.navigation.navigate("NavigatorTabMain", phone.device.inside({ screen: tab, params: inTab }), { pop: true });
    },
    isOpen: (phone, name) => focused(phone.navigation.getRootState()).includes(name),
  },
  bottomModals: {
    open: (phone, name, { onClick, option, data } = {}) =>
      Reflect.apply(bottomModal(phone).handleOpenBottomModal, undefined, [name, onClick, option, data]),
    isOpen: (phone, name) => bottomModal(phone).bottomModalVar().categories.includes(name),
  },
  stackedSheets: {
    open: (phone, category, given) => modalStack(phone).pushOntoModalStack({ category, ...given }),
    isOpen: (phone, name) =>
      modalStack(phone)
        .modalStack()
        .stack.some(({ category }) => category === name),
  },
  popupBodies: popups,
  wholePopups: popups,
  inPageModals: {
    open: (phone, name) => inPage(phone).handleOpenModalBottomInPage(name),
    isOpen: (phone, name) => inPage(phone).modalBottomInPageVar().category === name,
  },
  filterSheets: {
    open() {
      throw new Error("A filter belongs to a list: its row needs `over` and `taps`.");
    },
    isOpen: (phone) =>
      phone.module<typeof import("@/state/search/filterModals")>("@/state/search/filterModals").isFilterModalOpen() ||
      phone.module<typeof import("@/state/store")>("@/state/store").store.getState().filterSlice.open,
  },
};
