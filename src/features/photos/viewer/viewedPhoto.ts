import { makeVar } from "@apollo/client/cache";

/** The photograph to which the viewer was last turned. The page beneath turns to it, too. */
export const viewedPhotoVar = makeVar<{ address?: string }>({});
