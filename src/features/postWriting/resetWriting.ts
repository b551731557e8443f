import { resetMomentRegistrationDataWithoutItemModels } from "@/features/postWriting/worn/steps";
import { clearMomentImageList, clearMomentSelectedAlbum, clearMomentSelectedImage } from "@/state/slices/momentImages";
import { store } from "@/state/store";
import { MomentRegistrationContent, PcPdMomentRegistrationItemModels } from "@/state/writing/postDraft";
import { handleClearMomentImageVar } from "@/state/writing/reviewImages";

/** Forgets all that was written and chosen. Posts and reviews forget both kinds: editing either fills both. */
export function resetMomentRegistrationData() {
  MomentRegistrationContent("");
  PcPdMomentRegistrationItemModels([]);
  resetMomentRegistrationDataWithoutItemModels();
  handleClearMomentImageVar();
  store.dispatch(clearMomentImageList());
  store.dispatch(clearMomentSelectedImage());
  store.dispatch(clearMomentSelectedAlbum());
}
