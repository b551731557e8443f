import { graphql } from "../pd";
import { STORED_IMAGE_FIELDS } from "./fragments";

export const USER_CREATE_IMAGE_SIGNED_URL = graphql(`
  mutation UserCreateImageSignedUrl($createImageSignedUrlInput: CreateMediaSignedUrlInput!) {
    userCreateImageSignedUrl(createImageSignedUrlInput: $createImageSignedUrlInput) {
      contentType
      id
      key
      policy
      url
      xAmzAlgorithm
      xAmzCredential
      xAmzDate
      xAmzSignature
    }
  }
`);

export const USER_COMPLETE_IMAGE_UPLOAD = graphql(
  `
    mutation UserCompleteImageUpload($imageId: String!) {
      userCompleteImageUpload(imageId: $imageId) { ...StoredImageFields }
    }
  `,
  [STORED_IMAGE_FIELDS],
);

export const USER_REORDER_IMAGES = graphql(`
  mutation UserReorderImages($reorderImages: UserReorderImagesInput!) {
    userReorderImages(reorderImages: $reorderImages) { id }
  }
`);
