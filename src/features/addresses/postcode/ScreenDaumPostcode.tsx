import { Modal } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { PostcodeSearch } from "@/platform/postcode";
import type { PostcodeSelection } from "@/platform/postcode/types";
import { SafeArea } from "@/ui/layout/SafeArea";
import { HeaderDismissModal } from "@/ui/popup/stack/HeaderDismissModal";

interface ScreenDaumPostcodeProps {
  /** For every pick. Neither this nor `cancel` closes the search: its host does, by drawing it no more. */
  callback: (selection: PostcodeSelection) => void;
  cancel: () => void;
}

/** The search for a postal address, over the whole window. */
export function ScreenDaumPostcode({ callback, cancel }: ScreenDaumPostcodeProps) {
  function handOver(text: string) {
    try {
      callback(JSON.parse(text));
    } catch (error) {
      trackErrorBase({ error });
    }
  }

  return (
    <Modal visible animationType="slide" statusBarTranslucent navigationBarTranslucent onRequestClose={cancel}>
      {/* A modal is a window of its own, whose edges have to be measured anew. */}
      <SafeAreaProvider>
        <SafeArea>
          <HeaderDismissModal title="주소 검색" cancel={cancel} />
          <PostcodeSearch onReport={handOver} />
        </SafeArea>
      </SafeAreaProvider>
    </Modal>
  );
}
