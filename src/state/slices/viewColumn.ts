import { createAsyncThunk, createSlice } from "@reduxjs/toolkit";
import { VeskStorage, VeskStorageIds } from "@/session/storage";

export type ViewColumn = "Two" | "Three";
type ViewColumnList = "search" | "brandend";

const STORAGE_KEYS = {
  search: VeskStorageIds.SearchViewColumn,
  brandend: VeskStorageIds.BrandendViewColumn,
};

function readStoredColumn(list: ViewColumnList): ViewColumn | null {
  const column = VeskStorage.getString(STORAGE_KEYS[list]);
  return column === "Two" || column === "Three" ? column : null;
}

export const onInitViewColumn = createAsyncThunk("view-column/init-view-column", async () => ({
  searchViewColumnData: readStoredColumn("search"),
  brandendViewColumnData: readStoredColumn("brandend"),
}));

export const onSelectViewColumn = createAsyncThunk(
  "view-column/select-view-column",
  async (choice: { type: ViewColumnList; column: ViewColumn }) => {
    VeskStorage.set(STORAGE_KEYS[choice.type], choice.column);
    return choice;
  },
);

const initialState: { value: Record<ViewColumnList, { column: ViewColumn }> } = {
  value: { search: { column: "Three" }, brandend: { column: "Three" } },
};

/** The number of columns in each list. */
export const viewColumnSlice = createSlice({
  name: "viewColumnSlice",
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(onInitViewColumn.fulfilled, ({ value }, { payload }) => {
        value.search.column = payload.searchViewColumnData ?? value.search.column;
        value.brandend.column = payload.brandendViewColumnData ?? value.brandend.column;
      })
      .addCase(onSelectViewColumn.fulfilled, ({ value }, { payload }) => {
        value[payload.type].column = payload.column;
      });
  },
});
