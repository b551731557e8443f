import graphqlClient from "@/api/graphql/client";
import { USER_COMPLETE_IMAGE_UPLOAD } from "@/api/graphql/documents/image";
import {
  USER_GET_MY_INFO,
  USER_UPDATE_NICKNAME,
  USER_UPDATE_NICKNAME_AND_ORADEL_CAFE_ID,
  USER_UPDATE_ORADEL_CAFE_ID,
} from "@/api/graphql/documents/user";
import { sendError } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { sendOrFind } from "@/api/outcome";
import type { Profile } from "@/features/settings/profile/profileRules";
import { cameraVar } from "@/state/user/myPage";
import { rememberUser, updateUser } from "@/state/user/session";
import type { UserRecord } from "@/state/user/userRecord";

function send({ nickname, oradelNaverCafeId }: Partial<Profile>) {
  if (nickname === undefined) {
    return graphqlClient.mutate({
      mutation: USER_UPDATE_ORADEL_CAFE_ID,
      variables: { oradelNaverCafeId: oradelNaverCafeId ?? "" },
    });
  }
  const userUpdateNicknameInput = { nickname };
  return oradelNaverCafeId === undefined
    ? graphqlClient.mutate({ mutation: USER_UPDATE_NICKNAME, variables: { userUpdateNicknameInput } })
    : graphqlClient.mutate({
        mutation: USER_UPDATE_NICKNAME_AND_ORADEL_CAFE_ID,
        variables: { userUpdateNicknameInput, oradelNaverCafeId },
      });
}

async function fetchProfileFields() {
  const { data } = await graphqlClient.query({ query: USER_GET_MY_INFO, fetchPolicy: "network-only" });
  return data?.userGetUser;
}

async function findSaved({ nickname, oradelNaverCafeId }: Partial<Profile>) {
  const stored = await fetchProfileFields();
  const isSaved =
    (nickname === undefined || stored?.nickname === nickname) &&
    (oradelNaverCafeId === undefined || (stored?.oradelNaverCafeId ?? "") === oradelNaverCafeId);
  return isSaved ? stored : undefined;
}

/** Rejects if the changes were not saved. */
export async function saveProfileFields(changes: Partial<Profile>) {
  const isSameUser = rememberUser();
  const sendAndRead = async () => {
    await send(changes);
    return (await fetchProfileFields().catch(() => undefined)) ?? changes;
  };
  const saved = await sendOrFind<UserRecord>(sendAndRead, async () => (await findSaved(changes)) ?? undefined);
  if (isSameUser()) updateUser(saved);
}

export function dropNewPicture() {
  cameraVar({ ...cameraVar(), temporaryProfileImage: null });
}

/** Sets an uploaded image as the user's profile image. Resolves to true on success. */
export async function completePictureUpload(imageId: string) {
  const isSameUser = rememberUser();
  try {
    const { data } = await graphqlClient.mutate({ mutation: USER_COMPLETE_IMAGE_UPLOAD, variables: { imageId } });
    if (isSameUser()) updateUser({ profileImageUrl: data?.userCompleteImageUpload.url });
    dropNewPicture();
    return true;
  } catch (error) {
    sendError(EnumResolverName.userCompleteImageUpload, error);
    return false;
  }
}
