import { createAsyncThunk, createSlice } from "@reduxjs/toolkit";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";

/** The `highlightAt` of each deck when the user last saw it, by deck. */
type Highlights = Record<string, number>;

const readStoredHighlights = () => readStoredRecord<Highlights>(VeskStorageIds.HomeMenuHighlightAt);

export const onInitHomeMenuHighlights = createAsyncThunk("home-menu/init-highlights", async () =>
  readStoredHighlights(),
);

export const onSetHomeMenuHighlights = createAsyncThunk(
  "home-menu/set-highlights",
  async ({ key, highlightAt }: { key: string; highlightAt: number }) => {
    const highlights = { ...readStoredHighlights(), [key]: highlightAt };
    VeskStorage.set(VeskStorageIds.HomeMenuHighlightAt, JSON.stringify(highlights));
    return highlights;
  },
);

const initialState: { value: Highlights | null } = { value: null };

export const homeMenuHighlightsSlice = createSlice({
  name: "homeMenuHighlightsSlice",
  initialState: initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(onInitHomeMenuHighlights.fulfilled, (state, { payload }) => {
        if (payload) state.value = payload;
      })
      .addCase(onSetHomeMenuHighlights.fulfilled, (state, { payload }) => {
        state.value = payload;
      });
  },
});
