import { resetMomentRegistrationDataWithoutItemModels } from "@/features/postWriting/worn/steps";
import { clearMomentImageList, clearMomentSelectedAlbum, clearMomentSelectedImage } from "@/state/slices/momentImages";
import { store } from "@/state/store";
import { MomentRegistrationContent, PcPdMomentRegistrationItemModels } from "@/state/writing/postDraft";
import { handleClearMomentImageVar } from "@/state/writing/reviewImages";

/** Clears the forms of both posts and reviews, because editing one of them fills the data of both. */
export function resetMomentRegistrationData() {
  MomentRegistrationContent("");
  PcPdMomentRegistrationItemModels([]);
  resetMomentRegistrationDataWithoutItemModels();
  handleClearMomentImageVar();
  store.dispatch(clearMomentImageList());
  store.dispatch(clearMomentSelectedImage());
  store.dispatch(clearMomentSelectedAlbum());
}
