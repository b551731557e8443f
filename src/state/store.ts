import { configureStore } from "@reduxjs/toolkit";
import { useDispatch, useSelector } from "react-redux";
import { appConfig } from "@/app/config";
import { filterSlice } from "./slices/filter";
import { currentFollowItemIdsSlice, searchItemListReducer, searchItemListRequestSlice } from "./slices/searchItemList";

export { EnumThunkApiStatus } from "./apiStatus";

export const store = configureStore({
  reducer: {
    searchItemListSlice: searchItemListReducer,
    searchItemListRequestSlice: searchItemListRequestSlice.reducer,
    filterSlice: filterSlice.reducer,
    currentFollowItemIdsSlice: currentFollowItemIdsSlice.reducer,
  },
  middleware: (getDefaultMiddleware) => getDefaultMiddleware({ serializableCheck: false }),
  devTools: appConfig.IS_DEVELOPMENT,
});

export type RootState = ReturnType<typeof store.getState>;
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

/** Makes a slice's selector factory; each selector returns the slice itself, so that a reader follows it alone. */
function selectorOf<Name extends keyof RootState>(name: Name) {
  return () => (state: RootState) => state[name];
}

export const selectSearchItemList = selectorOf("searchItemListSlice");
export const selectSearchItemListRequest = selectorOf("searchItemListRequestSlice");
export const selectFilter = selectorOf("filterSlice");
export const selectCurrentFollowItemIds = selectorOf("currentFollowItemIdsSlice");
