import { StyleSheet } from "react-native";
import { PageWithHeader, useHeaderPlace } from "@/features/webView/page/PageWithHeader";
import { WebPage } from "@/features/webView/WebPage";
import { onShouldStartLoadWithRequest } from "@/navigation/links/linkPolicy";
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

/** The web page to manage registered cards and accounts. It replaces the settings while it is open. */
export function BrandPayManagement({ address, onMessage, close }: BrandPayManagementProps) {
  const { place, events } = useHeaderPlace(address, isStoreAddress(address));
  return (
    <VeskRootView>
      <PageWithHeader place={place} header={<HeaderCommon leftAction={close} />}>
        <WebPage
          {...events}
          isUncached
          address={address}
          style={styles.page}
          loading={<Spinner />}
          shouldLoad={onShouldStartLoadWithRequest}
          onMessage={onMessage}
        />
      </PageWithHeader>
    </VeskRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
