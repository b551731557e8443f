import { useBrandFollow } from "@/features/brands/useBrandFollow";
import { whenSignedIn } from "@/navigation/whenSignedIn";
import { playHaptic } from "@/platform/haptics";
import { hideKeyboard } from "@/platform/keyboard";
import { useSendOnce } from "@/ui/timing/sendOnce";

/** The brand, and what the heart in its page's header does. */
export function useBrandHeart(designerId: string) {
  const { designerData, refetch, followDesignerMuation, unFollowDesignerMutation } = useBrandFollow({ designerId });

  const [toggle] = useSendOnce(async (isFollowed?: boolean) => {
    const sent = isFollowed
      ? unFollowDesignerMutation({ variables: { unfollowDesigner: { designerId } } })
      : followDesignerMuation({ variables: { followDesigner: { designerId } } });
    await sent.catch(() => undefined);
  });

  /** Whoever signs in may follow the brand already, and then goes on doing so. */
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
