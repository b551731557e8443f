import { SafeAreaProvider } from "react-native-safe-area-context";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { PostcodeSearch } from "@/platform/postcode";
import type { PostcodeSelection } from "@/platform/postcode/types";
import { SafeArea } from "@/ui/layout/SafeArea";
import { WindowModal } from "@/ui/overlay/layer/WindowModal";
import { HeaderDismissModal } from "@/ui/overlay/modalStack/HeaderDismissModal";

interface ScreenDaumPostcodeProps {
  /** Runs for every selection. Neither this nor `cancel` closes the search, so the parent must unmount it. */
  callback: (selection: PostcodeSelection) => void;
  cancel: () => void;
}

/** The address search, in full screen. */
export function ScreenDaumPostcode({ callback, cancel }: ScreenDaumPostcodeProps) {
  function handleReport(text: string) {
    try {
      callback(JSON.parse(text));
    } catch (error) {
      trackErrorBase({ error });
    }
  }

  return (
    <WindowModal animationType="slide" onRequestClose={cancel}>
      {/* A modal is a separate window, and needs its own safe area. */}
      <SafeAreaProvider>
        <SafeArea>
          <HeaderDismissModal title="주소 검색" cancel={cancel} />
          <PostcodeSearch onSelect={handleReport} />
        </SafeArea>
      </SafeAreaProvider>
    </WindowModal>
  );
}
