import { useQuery, useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { IS_PARTICIPATED } from "@/api/graphql/documents/event";
import { visibleVeskPointInsertButtonVar } from "@/state/user/myPage";

/** True until the user has entered an invite code. Returns the previous value while the server is asked again. */
export function useCanEnterCode(): boolean {
  const { data } = useQuery(IS_PARTICIPATED, { fetchPolicy: "network-only" });
  useEffect(() => {
    if (data) visibleVeskPointInsertButtonVar(!data.isParticipated);
  }, [data]);
  return useReactiveVar(visibleVeskPointInsertButtonVar);
}
