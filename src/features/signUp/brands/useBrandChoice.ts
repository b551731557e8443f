import { useEffect, useRef, useState } from "react";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { useBrandFollow } from "@/features/brands/useBrandFollow";
import type { SignUpDataProps } from "@/features/signUp/wizard";
import { doNothing } from "@/state/doNothing";
import { useDebounced } from "@/ui/timing/debounce";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const REST_MS = 500;

export interface BrandChoiceProps extends SignUpDataProps {
  id: string;
  /** Each brand adds what sends its choice at once, for the step to call before it goes on. */
  settlers: Set<() => void>;
}

/** A tap shows and lists the choice at once; the server hears of it when the taps have rested. */
export function useBrandChoice({ id: designerId, settlers, signUpData, setSignUpData }: BrandChoiceProps) {
  const logEvent = useLogEvent();
  const { designerData, followDesignerMuation, unFollowDesignerMutation } = useBrandFollow({
    designerId,
    isHideMessage: true,
  });
  const isFollowed = designerData?.isFollowed ?? false;
  const [selected, setSelected] = useState(isFollowed || signUpData.designerList.includes(designerId));
  const settled = useRef(selected);
  const hasSent = useRef(false);

  const settle = useStableCallback(() => {
    if (selected === settled.current) return;
    settled.current = selected;
    // After a request the record may lag behind, and says nothing about what is needed.
    if (!hasSent.current && selected && isFollowed) return;
    hasSent.current = true;
    if (!selected)
      return void unFollowDesignerMutation({ variables: { unfollowDesigner: { designerId } } }).catch(doNothing);
    followDesignerMuation({ variables: { followDesigner: { designerId } } }).catch(doNothing);
    logEvent({ event_id: EnumBrazeEventIds.TapSelectBrand, select_brand: designerId });
  });
  const settleSoon = useDebounced(settle, REST_MS);

  useEffect(() => {
    settlers.add(settle);
    return () => void settlers.delete(settle);
  }, [settlers, settle]);

  function flip() {
    setSelected(!selected);
    setSignUpData((data) => {
      const others = data.designerList.filter((id) => id !== designerId);
      return { ...data, designerList: selected ? others : [...others, designerId] };
    });
    settleSoon();
  }

  return { name: designerData?.localizedName ?? designerData?.name, selected, flip };
}
