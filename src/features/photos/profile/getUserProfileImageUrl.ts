import { appConfig } from "@/config/appConfig";

/** Answers for everybody, also for those whose record names no picture. */
export const getUserProfileImageUrl = (userId: string) => `${appConfig.SERVER_URL}/users/${userId}/profile-image`;
