import { useBrandFollow } from "@/features/brands/useBrandFollow";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { playHaptic } from "@/platform/haptics";
import { hideKeyboard } from "@/platform/keyboard";

/** The brand, and the handler for the heart in the header. */
export function useBrandHeart(designerId: string) {
  const { designerData, refetch, changeFollow } = useBrandFollow({ designerId });

  const toggle = (isFollowed?: boolean) => changeFollow(designerId, !isFollowed);

  /** Does nothing if the account turns out to follow the brand already. */
  async function toggleAfterSignIn() {
    const known = (await refetch().catch(() => undefined))?.data?.userGetDesigner;
    if (known && known.isFollowed === designerData?.isFollowed) await toggle(known.isFollowed);
  }

  function onPressHeart() {
    hideKeyboard();
    playHaptic("impactLight");
    return whenSignedIn(() => toggle(designerData?.isFollowed), toggleAfterSignIn);
  }

  return { designerData, onPressHeart };
}
