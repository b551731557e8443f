import { useQuery, useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { IS_PARTICIPATED } from "@/api/graphql/documents/event";
import { visibleVeskPointInsertButtonVar } from "@/state/person/myPage";

/** A person can enter an invite code once. Until the server has answered, what it said last holds. */
export function useMayEnterCode(): boolean {
  const { data } = useQuery(IS_PARTICIPATED, { fetchPolicy: "network-only" });
  useEffect(() => {
    if (data) visibleVeskPointInsertButtonVar(!data.isParticipated);
  }, [data]);
  return useReactiveVar(visibleVeskPointInsertButtonVar);
}
