import { useEffect } from "react";
import { sendErrorExceptApollo } from "@/api/graphql/errorReports";
import { DiscoveryListDecksForInitRequest_Type } from "@/api/protocol/discovery";
import { onInitDiscoveryListDecks } from "@/state/slices/homeDecks";
import { onInitHomeMenuHighlights } from "@/state/slices/homeMenuHighlights";
import { useAppDispatch } from "@/state/store";

/** Loads what Home shows. */
export function useLaunchApp() {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const load = async () => {
      await dispatch(onInitHomeMenuHighlights());
      await dispatch(onInitDiscoveryListDecks({ type: DiscoveryListDecksForInitRequest_Type.APP_TAB }));
    };
    load().catch(sendErrorExceptApollo);
  }, [dispatch]);
}
