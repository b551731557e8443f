import { useEffect } from "react";
import { loadUntilDone } from "@/api/recovery";
import { onSetDesignerList } from "@/state/slices/designerList";
import { onSetSearchCategoryList } from "@/state/slices/searchCatalogue";
import { onInitViewColumn } from "@/state/slices/viewColumn";
import { useAppDispatch } from "@/state/store";

export function useGetDesignersWithJVM() {
  const dispatch = useAppDispatch();
  useEffect(() => loadUntilDone(() => dispatch(onSetDesignerList()).unwrap()), [dispatch]);
}

export function useGetSearchCategoryList() {
  const dispatch = useAppDispatch();
  useEffect(() => loadUntilDone(() => dispatch(onSetSearchCategoryList()).unwrap()), [dispatch]);
}

/** Restores the number of columns that the user has chosen for lists. */
export function useSetViewColumn() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(onInitViewColumn());
  }, [dispatch]);
}
