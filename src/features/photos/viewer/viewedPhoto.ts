import { makeVar } from "@apollo/client/cache";

/** The photo last shown in the viewer. The product page below scrolls to the same photo. */
export const viewedPhotoVar = makeVar<{ uri?: string }>({});
