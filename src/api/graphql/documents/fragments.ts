import { graphql } from "../pd";

export const USER_PROFILE_IMAGE_FIELDS = graphql(`
  fragment UserProfileImageFields on ImageEntity {
    id
    url
  }
`);
