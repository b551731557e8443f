import { StyleSheet } from "react-native";
import { HeadedPage, useHeaderPlace } from "@/features/webView/page/HeadedPage";
import { WebPage } from "@/features/webView/WebPage";
import { isStoreAddress } from "@/navigation/links/storeOrigin";
import type { PageMessage } from "@/platform/webView/types";
import { HeaderCommon } from "@/ui/header/HeaderCommon";
import { VeskRootView } from "@/ui/layout/VeskRootView";
import { Spinner } from "@/ui/loading/Spinner";

interface BrandPayManagementProps {
  address: string;
  onMessage: (message: PageMessage) => void;
  close: () => void;
}

/** The store's page of registered cards and accounts, in the place of the settings. */
export function BrandPayManagement({ address, onMessage, close }: BrandPayManagementProps) {
  const { place, events } = useHeaderPlace(address, isStoreAddress(address));
  return (
    <VeskRootView>
      <HeadedPage place={place} header={<HeaderCommon leftAction={close} />}>
        <WebPage
          {...events}
          isUncached
          address={address}
          style={styles.page}
          loading={<Spinner />}
          onMessage={onMessage}
        />
      </HeadedPage>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
