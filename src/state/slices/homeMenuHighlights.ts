import { createAsyncThunk, createSlice } from "@reduxjs/toolkit";
import { VeskStorage, VeskStorageIds } from "@/session/storage";
import { readStoredRecord } from "@/session/storedRecord";

/** By deck: its `highlightAt` when the user last saw it. */
type Highlights = Record<string, number>;

const storedHighlights = () => readStoredRecord<Highlights>(VeskStorageIds.HomeMenuHighlightAt);

export const onInitHomeMenuHighlights = createAsyncThunk("home-menu/init-highlights", async () => storedHighlights());

export const onSetHomeMenuHighlights = createAsyncThunk(
  "home-menu/set-highlights",
  async ({ key, highlightAt }: { key: string; highlightAt: number }) => {
    const highlights = { ...storedHighlights(), [key]: highlightAt };
    VeskStorage.set(VeskStorageIds.HomeMenuHighlightAt, JSON.stringify(highlights));
    return highlights;
  },
);

const unknown: { value: Highlights | null } = { value: null };

export const homeMenuHighlightsSlice = createSlice({
  name: "homeMenuHighlightsSlice",
  initialState: unknown,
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
