import { createAsyncThunk, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { isGone, onGetApiData, requireAnswer } from "@/api/gateway/client";
import { sendOrFind } from "@/api/outcome";
import type {
  UserGetAttendanceCampaignRequest,
  UserGetAttendanceCampaignResult,
  UserParticipateAttendanceCampaignRequest,
} from "@/api/protocol/user";
import { EnumThunkApiStatus } from "./apiStatus";
import { createLoad, notLoaded, withLoad } from "./load";

export function onGetUserGetAttendanceCampaign(userGetAttendanceCampaign: UserGetAttendanceCampaignRequest) {
  return onGetApiData([{ userGetAttendanceCampaign }]);
}

function onPostUserParticipateAttendanceCampaign(
  userParticipateAttendanceCampaign: UserParticipateAttendanceCampaignRequest,
) {
  return onGetApiData([{ userParticipateAttendanceCampaign }]);
}

export const onSetAttendanceCampaign = createLoad({
  type: "campaign/attendance-campaign",
  slice: "attendanceCampaignSlice",
  /** Returns an empty result if the campaign does not exist. */
  async fetchData(id: string): Promise<UserGetAttendanceCampaignResult> {
    const { results, errors } = (await onGetUserGetAttendanceCampaign({ id })).data;
    return isGone(errors[0]?.error) ? {} : requireAnswer(results[0], "userGetAttendanceCampaign");
  },
});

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

const initialState = notLoaded<UserGetAttendanceCampaignResult>({});

const slice = createSlice({
  name: "attendanceCampaignSlice",
  initialState,
  reducers: {
    updateAttendanceCampaign(state, { payload }: PayloadAction<UserGetAttendanceCampaignResult>) {
      state.data = payload;
    },
    clearAttendanceCampaign: () => initialState,
  },
  extraReducers: (builder) => {
    builder.addCase(onParticipateAttendanceCampaign.fulfilled, (state, { payload }) => {
      if (payload) Object.assign(state, { data: payload, error: null, status: EnumThunkApiStatus.Fulfilled });
    });
  },
});
export const { updateAttendanceCampaign, clearAttendanceCampaign } = slice.actions;
export const attendanceCampaignReducer = withLoad(slice.reducer, onSetAttendanceCampaign);
