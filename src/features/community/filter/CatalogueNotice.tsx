import { useCallback, useEffect, useState } from "react";
import { loadMomentCatalogue } from "@/features/community/service/catalogue";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { Spinner } from "@/ui/loading/Spinner";

/** Shown in a sheet whose options have not loaded yet. Loads them. */
export function CatalogueNotice() {
  const [hasFailed, setHasFailed] = useState(false);
  const load = useCallback(async () => {
    setHasFailed(false);
    await loadMomentCatalogue().catch(() => setHasFailed(true));
  }, []);
  useEffect(() => void load(), [load]);

  return hasFailed ? <FailureNotice message="목록을 불러오지 못했습니다." onRetry={load} /> : <Spinner button />;
}
