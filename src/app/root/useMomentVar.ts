import { useEffect } from "react";
import { loadUntilDone } from "@/api/recovery";
import { loadMomentCatalogue } from "@/features/community/service/catalogue";

/** Loads the filter options for the community's posts. */
export function useMomentVar() {
  useEffect(() => loadUntilDone(loadMomentCatalogue), []);
  return {};
}
