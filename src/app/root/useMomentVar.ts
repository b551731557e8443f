import { useEffect } from "react";
import { loadMomentCatalogue } from "@/features/community/service/catalogue";

/** Loads by what the community's posts can be filtered. */
export function useMomentVar() {
  useEffect(() => {
    void loadMomentCatalogue();
  }, []);
  return {};
}
