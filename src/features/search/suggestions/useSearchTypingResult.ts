import { useQuery } from "@apollo/client/react";
import { useMemo, useState } from "react";
import graphqlClient from "@/api/graphql/client";
import { USER_SEARCH_DESIGNERS, USER_SEARCH_PRODUCTS } from "@/api/graphql/documents/designer";
import { EnumScreenNames } from "@/config/screenNames";
import { useBrandFollow } from "@/features/brands/useBrandFollow";
import { matchingDesigners, matchingNames } from "@/features/search/suggestions/matching";
import { askToSignIn } from "@/navigation/whenSignedIn";
import { hideKeyboard } from "@/platform/keyboard";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { userVar } from "@/state/user/session";
import { useHapticPress } from "@/ui/haptics/useHaptic";

/** The brands and product names that match the typed text. */
export function useSearchTypingResult(inputValue: string) {
  const { data } = useQuery(USER_SEARCH_DESIGNERS, {
    fetchPolicy: "network-only",
    nextFetchPolicy: "cache-first",
  });
  const designers = data?.userListDesigners;
  const filteredDesigners = useMemo(() => matchingDesigners(designers ?? [], inputValue), [designers, inputValue]);
  const relatedProductsName = useProductNames(inputValue);

  const { changeFollow } = useBrandFollow();
  const hapticPress = useHapticPress();
  const navigate = useTypeCastedNavigate();

  async function toggleFollow(designerId: string, isFollowed: boolean) {
    hapticPress("impactLight");
    if (!designerId) return;
    if (isFollowed || userVar()?.id) {
      await changeFollow(designerId, !isFollowed);
    } else {
      hideKeyboard();
      askToSignIn(async () => {
        const answer = await graphqlClient
          .query({ query: USER_SEARCH_DESIGNERS, fetchPolicy: "network-only" })
          .catch(() => undefined);
        if (answer?.data) await changeFollow(designerId, true);
      });
    }
  }

  function goBrandEndPage(designerId: string) {
    if (!designerId) return;
    navigate(EnumScreenNames.ScreenBrandEnd, {
      designerId,
      previousScreen: EnumScreenNames.ScreenSearchResultRealted,
    });
  }

  return {
    filteredDesigners,
    relatedProductsName,
    onPressFollowBtn: toggleFollow,
    goBrandEndPage,
  };
}

/** Returns the previous names until the new ones have loaded. */
function useProductNames(query: string) {
  const { data, error, loading } = useQuery(USER_SEARCH_PRODUCTS, { variables: { searchProducts: { query } } });
  const [last, setLast] = useState<{ query?: string; answer?: object; names: string[] }>({ names: [] });

  // The answers for two texts can be the same object, but the names are filtered by text.
  const answer = error ?? data;
  if (!loading && answer && (answer !== last.answer || query !== last.query)) {
    setLast({ query, answer, names: error ? [] : matchingNames(data?.userSearchProducts ?? [], query) });
  }
  return last.names;
}
