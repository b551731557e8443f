/*
 * Lays out the sell tab: a header, a tab bar and two pages that both stay mounted. The chosen page
 * comes from a shared atom, and each page is told through isShown whether it is the visible one.
 * The state of the drafts is created once here, because the header menu, the count in the tab bar
 * and the draft page all have to agree on it.
 */
import { useAtom } from "jotai";
import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";
import { BtnHeaderOptionBlack } from "@/assets/icons/header";
import { DraftTab } from "@/features/selling/drafts/DraftTab";
import { useDraftTab } from "@/features/selling/drafts/useDraftTab";
import { useDirectSale } from "@/features/selling/gate/usePressUploadBtn";
import { SellTab } from "@/features/selling/tab/SellTab";
import { TabBarComponent } from "@/features/selling/tab/TabBarComponent";
import { sellMainTabAtom } from "@/state/shell/sellTab";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";

/** The sell tab: the two ways of selling, and the drafts. */
export function ScreenSellMain() {
  const [page, setPage] = useAtom(sellMainTabAtom);
  const drafts = useDraftTab();
  // The argument names the page from which the direct sale was started.
  const sellDirectly = useDirectSale();

  return (
    <VeskRootView>
      <SelleMainHeader onPressMenu={page === "draft" && drafts.canOpenMenu ? drafts.openMenu : undefined} />
      <TabBarComponent page={page} draftItemLength={drafts.rows.length} onChange={setPage} />
      <View style={styles.pages}>
        <Page isShown={page === "sell"}>
          <SellTab isShown={page === "sell"} onPressDirect={() => sellDirectly("sell")} />
        </Page>
        <Page isShown={page === "draft"}>
          <DraftTab drafts={drafts} isShown={page === "draft"} onPressWrite={() => sellDirectly("draft")} />
        </Page>
      </View>
    </VeskRootView>
  );
}

/**
 * Without onPressMenu the icon disappears together with its action, so the menu shows only on the
 * draft page and only while drafts.canOpenMenu is true.
 */
function SelleMainHeader({ onPressMenu }: { onPressMenu?: () => void }) {
  return (
    <HeaderCommon
      title="내 명품 판매"
      backIconNone
      borderNone
      rightIcon={
        onPressMenu && (
          <View style={styles.menu}>
            <BtnHeaderOptionBlack />
          </View>
        )
      }
      rightLabel="더보기"
      rightAction={onPressMenu}
    />
  );
}

/** A hidden page is moved outside the window, so that it keeps its size and scroll position. */
function Page({ isShown, children }: PropsWithChildren<{ isShown: boolean }>) {
  // Moving a page aside does not hide it from a screen reader, so aria-hidden does that.
  // collapsable={false} keeps the native view from being flattened away.
  return (
    <View collapsable={false} aria-hidden={!isShown} style={[styles.page, !isShown && styles.hiddenPage]}>
      {children}
    </View>
  );
}

/**
 * The pages overlap, as both are absolute and as wide as their container. A hidden one starts a
 * full width to the left, where the container's overflow clips it.
 */
const styles = StyleSheet.create({
  menu: { padding: 10 },
  pages: { flex: 1, overflow: "hidden" },
  page: { position: "absolute", top: 0, bottom: 0, left: 0, width: "100%" },
  hiddenPage: { left: "-100%" },
});
