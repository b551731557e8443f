import { createAsyncThunk, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { isGone, onGetApiData, requireAnswer } from "@/api/gateway/client";
import { sendOrFind } from "@/api/outcome";
import type {
  UserGetAttendanceCampaignRequest,
  UserGetAttendanceCampaignResult,
  UserParticipateAttendanceCampaignRequest,
} from "@/api/protocol/user";
import { EnumThunkApiStatus } from "./apiStatus";
import { type LoadedState, notLoaded } from "./load";

export function onGetUserGetAttendanceCampaign(userGetAttendanceCampaign: UserGetAttendanceCampaignRequest) {
  return onGetApiData([{ userGetAttendanceCampaign }]);
}

function onPostUserParticipateAttendanceCampaign(
  userParticipateAttendanceCampaign: UserParticipateAttendanceCampaignRequest,
) {
  return onGetApiData([{ userParticipateAttendanceCampaign }]);
}

/** Returns an empty result if the campaign does not exist. */
export const onSetAttendanceCampaign = createAsyncThunk(
  "campaign/attendance-campaign",
  async (id: string): Promise<UserGetAttendanceCampaignResult> => {
    const { results, errors } = (await onGetUserGetAttendanceCampaign({ id })).data;
    return isGone(errors[0]?.error) ? {} : requireAnswer(results[0], "userGetAttendanceCampaign");
  },
);

async function requestCheckIn(id: string): Promise<UserGetAttendanceCampaignResult | undefined> {
  return (await onPostUserParticipateAttendanceCampaign({ id })).data.results[0]?.userParticipateAttendanceCampaign;
}

/** Returns today's check-in if the server has it. A retried request may be refused because the first one succeeded. */
async function findCheckIn(id: string) {
  const result = (await onGetUserGetAttendanceCampaign({ id })).data.results[0]?.userGetAttendanceCampaign;
  return result?.campaign?.isAlreadyParticipated?.value ? result : undefined;
}

/** Checks the user in for today. */
export const onParticipateAttendanceCampaign = createAsyncThunk(
  "campaign/attendance-campaign/participate",
  async (id: string) =>
    (await sendOrFind(
      () => requestCheckIn(id),
      () => findCheckIn(id),
    )) ?? findCheckIn(id),
);

type CampaignState = LoadedState<UserGetAttendanceCampaignResult>;

/** The state of a campaign that no open page shows. */
export const noAttendanceCampaign: CampaignState = notLoaded<UserGetAttendanceCampaignResult>({});

/** By campaign id, because several campaigns can be open one above the other. */
const initialState: Record<string, CampaignState> = {};

const slice = createSlice({
  name: "attendanceCampaignSlice",
  initialState,
  reducers: {
    updateAttendanceCampaign(state, { payload }: PayloadAction<UserGetAttendanceCampaignResult>) {
      const shown = state[payload.campaign?.id ?? ""];
      if (shown) shown.data = payload;
    },
    clearAttendanceCampaign(state, { payload: id }: PayloadAction<string>) {
      delete state[id];
    },
  },
  extraReducers(builder) {
    builder.addCase(onSetAttendanceCampaign.pending, (state, { meta }) => {
      state[meta.arg] = { ...noAttendanceCampaign, latestRequestId: meta.requestId };
    });
    builder.addCase(onSetAttendanceCampaign.fulfilled, (state, { meta, payload }) => {
      const shown = state[meta.arg];
      if (shown?.latestRequestId !== meta.requestId) return;
      Object.assign(shown, { data: payload, status: EnumThunkApiStatus.Fulfilled });
    });
    builder.addCase(onSetAttendanceCampaign.rejected, (state, { meta, error }) => {
      const shown = state[meta.arg];
      if (shown?.latestRequestId !== meta.requestId) return;
      Object.assign(shown, { error: error.message ?? "", status: EnumThunkApiStatus.Rejected });
    });
    builder.addCase(onParticipateAttendanceCampaign.fulfilled, (state, { meta, payload }) => {
      const shown = state[meta.arg];
      if (shown && payload) Object.assign(shown, { data: payload, error: null, status: EnumThunkApiStatus.Fulfilled });
    });
  },
});
export const { updateAttendanceCampaign, clearAttendanceCampaign } = slice.actions;
export const attendanceCampaignReducer = slice.reducer;
