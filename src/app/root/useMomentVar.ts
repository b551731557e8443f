import { useEffect } from "react";
import { loadMomentCatalogue } from "@/features/community/service/catalogue";

/** Loads the filter options for the community's posts. */
export function useMomentVar() {
  useEffect(() => {
    void loadMomentCatalogue();
  }, []);
  return {};
}
