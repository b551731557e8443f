import { useEffect } from "react";
import { GET_MOMENT_DESIGNER_LIST } from "@/api/graphql/documents/communityCatalogue";
import { useNetworkAwareQuery } from "@/api/graphql/useNetworkAwareQuery";
import {
  EnumPcFilterTarget,
  handlePcFilterTargetModal,
  PcSelectableDesignersVar,
} from "@/features/community/filter/brand/pickerState";
import { bothTiers } from "@/features/community/service/catalogue";
import { indexBrands } from "@/features/filters/brandIndex";
import { handleMomentDesigners, PcPdDesignerVar, toDesignerGroup } from "@/state/messages/community";

/** Loads the brands, and updates both brand lists and their initials. */
export function useMomentBrandDesignersLetter() {
  const { data } = useNetworkAwareQuery(GET_MOMENT_DESIGNER_LIST, {
    variables: bothTiers,
    context: { serviceName: "pc" },
    fetchPolicy: "cache-and-network",
  });
  const designers = data?.listDesignerPostGroup;

  useEffect(() => {
    if (!designers?.length) return;
    // The request at app start may have failed.
    if (PcPdDesignerVar().length === 0) handleMomentDesigners(designers);
    const { sorted, letters, letterIndices } = indexBrands(designers.map(toDesignerGroup));
    PcSelectableDesignersVar(sorted);
    for (const target of Object.values(EnumPcFilterTarget)) {
      handlePcFilterTargetModal(target, { letters, letter: letters[0], letterIndices });
    }
  }, [designers]);
}
