import type { NavigationState, PartialState } from "@react-navigation/native";
import type { StackScreens } from "@/navigation/navigators/stackScreens";
import type { Phone } from "./Phone";
import type { Kind, SheetParams } from "./table";

/** How to open a route, sheet or popup of one kind, and how to check that it is open. */
interface Host<Params> {
  open(phone: Phone, name: never, params: Params | undefined): void;
  isOpen(phone: Phone, name: never): boolean;
}

const stacks = (phone: Phone) =>
  phone.module<typeof import("@/navigation/navigators/stackScreens")>("@/navigation/navigators/stackScreens");
const bottomModal = (phone: Phone) =>
  phone.module<typeof import("@/ui/overlay/bottomModal/bottomModal")>("@/ui/overlay/bottomModal/bottomModal");
const modalStack = (phone: Phone) =>
  phone.module<typeof import("@/ui/overlay/modalStack/modalStack")>("@/ui/overlay/modalStack/modalStack");
const popup = (phone: Phone) =>
  phone.module<typeof import("@/ui/overlay/confirmPopup/confirmPopup")>("@/ui/overlay/confirmPopup/confirmPopup");
const inPage = (phone: Phone) =>
  phone.module<typeof import("@/ui/overlay/inPageModal/bottomModalInPage")>(
    "@/ui/overlay/inPageModal/bottomModalInPage",
  );

/** Returns the tab that contains a route, or undefined for a route that opens above the tabs. */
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

/** Returns the names of the focused route and of the navigators that contain it. */
function getFocusedNames(state: NavigationState | PartialState<NavigationState> | undefined): string[] {
  const route = state?.routes[state.index ?? 0];
  return route ? [route.name, ...getFocusedNames(route.state)] : [];
}

const popups: Host<SheetParams["popupBodies"]> = {
  open: (phone, category, params) => popup(phone).handleModalVarPop({ open: true, category, ...params }),
  isOpen(phone, name) {
    const { open, category } = popup(phone).modalVar().popModal;
    return open && category === name;
  },
};

export const hosts: { [Name in Kind]: Host<(SheetParams & { routes: object })[Name]> } = {
  routes: {
    open(phone, name: string, params) {
      const tab = tabOf(phone, name);
      if (!tab) return phone.navigation.navigate(name, params);
      const inTab = { screen: name, params, pop: true };
      phone.navigation.navigate("NavigatorTabMain", phone.device.copyToApp({ screen: tab, params: inTab }), {
        pop: true,
      });
    },
    isOpen: (phone, name) => getFocusedNames(phone.navigation.getRootState()).includes(name),
  },
  bottomModals: {
    open: (phone, name, { onClick, option, data } = {}) =>
      Reflect.apply(bottomModal(phone).handleOpenBottomModal, undefined, [name, onClick, option, data]),
    isOpen: (phone, name) => bottomModal(phone).bottomModalVar().categories.includes(name),
  },
  stackedSheets: {
    open: (phone, category, params) => modalStack(phone).pushOntoModalStack({ category, ...params }),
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
      throw new Error("A filter sheet opens only from a list: its row needs `openedFrom` and `taps`.");
    },
    isOpen: (phone) =>
      phone.module<typeof import("@/state/search/filterModals")>("@/state/search/filterModals").filterModalVar().open ||
      phone.module<typeof import("@/state/store")>("@/state/store").store.getState().filterSlice.open,
  },
};
