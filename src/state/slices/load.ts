import { createAsyncThunk, type Reducer } from "@reduxjs/toolkit";
import { EnumThunkApiStatus } from "./apiStatus";

type LoadConfig = { state: { [slice: string]: unknown }; rejectValue: "late" };

type LoadOptions<Result, Arg> = {
  type: string;
  /** The name of the slice that is loaded. */
  slice: string;
  /** The name of the slice that holds the request. Once that has changed, an answer to the old one is late. */
  request?: string;
  ask: (arg: Arg) => Promise<Result | undefined>;
};

/**
 * Loads what a slice holds. An answer that the slice no longer awaits, be it a result or a failure, ends as a rejection
 * with the value "late", which no slice takes notice of.
 */
export function createLoad<Result, Arg = void>({ type, slice, request = "", ask }: LoadOptions<Result, Arg>) {
  return createAsyncThunk<Result | undefined, Arg, LoadConfig>(
    type,
    async (arg, { getState, requestId, rejectWithValue }) => {
      const asked = getState()[request];
      const isLate = () => !awaits(getState()[slice], requestId) || getState()[request] !== asked;
      try {
        const result = await ask(arg);
        return isLate() ? rejectWithValue("late") : result;
      } catch (error) {
        if (isLate()) return rejectWithValue("late");
        throw error;
      }
    },
  );
}

function awaits(state: unknown, requestId: string) {
  return state instanceof Object && "awaited" in state && state.awaited === requestId;
}

type Stage<Action> = { match(action: unknown): action is Action };

/** What the slices see of a load. */
export type Load<Result> = {
  pending: Stage<{ type: string; meta: { requestId: string } }>;
  fulfilled: Stage<{ type: string; payload: Result | undefined }>;
  rejected: Stage<{ type: string; payload: "late" | undefined; error: { message?: string } }>;
};

export type LoadedState<Data> = {
  status: EnumThunkApiStatus;
  data: Data;
  error: string | null;
  /** The load whose answer the slice waits for, or last took. Whatever else answers is late. */
  awaited: string | null;
};

export function notLoaded<Data>(data: Data): LoadedState<Data> {
  return { status: EnumThunkApiStatus.Pending, data, error: null, awaited: null };
}

/** What a slice still shows of an earlier load: while the next one runs, and once that has failed. */
type Keeps = "nothing" | "until failure" | "always" | "always, and its success";

/** Adds to a slice's own actions what happens while it is loaded. */
export function withLoad<State extends LoadedState<unknown>>(
  own: Reducer<State>,
  load: Load<NonNullable<State["data"]>>,
  keeps: Keeps = "nothing",
): Reducer<State> {
  const { data: empty } = own(undefined, { type: "" });

  return (before, action) => {
    const state = own(before, action);
    const isSettled = keeps === "always, and its success" && state.status === "Fulfilled";

    if (load.pending.match(action)) {
      const awaited = action.meta.requestId;
      if (isSettled) return { ...state, awaited };
      const data = keeps === "nothing" ? empty : state.data;
      return { ...state, status: EnumThunkApiStatus.Pending, data, error: null, awaited };
    }
    if (load.rejected.match(action)) {
      if (isSettled || action.payload === "late") return state;
      const data = keeps.startsWith("always") ? state.data : empty;
      return { ...state, status: EnumThunkApiStatus.Rejected, data, error: action.error.message ?? "" };
    }
    if (load.fulfilled.match(action) && action.payload) {
      return { ...state, status: EnumThunkApiStatus.Fulfilled, data: action.payload, error: null };
    }
    return state;
  };
}
