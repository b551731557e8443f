import { appConfig } from "@/config/appConfig";

/** The URL works for every user, also if the user's data contains no image. */
export const getUserProfileImageUrl = (userId: string) => `${appConfig.SERVER_URL}/users/${userId}/profile-image`;
