import { api } from "@/api/gateway/client";
import graphqlClient from "@/api/graphql/client";
import { USER_DELETE_UPLOAD_IMAGE } from "@/api/graphql/documents/itemDraft";
import { SELLER_LIST_SELLING_ITEMS } from "@/api/graphql/documents/sellingItem";
import { reportAndRethrow } from "@/api/graphql/errorReports";
import { EnumResolverName } from "@/api/graphql/resolverNames";
import { appConfig } from "@/config/appConfig";
import { getSellingItemImageFile } from "@/features/photos/upload/imageFiles";
import { abortTimeout, buildForm, MULTIPART } from "@/features/photos/upload/transfer";
import { GLOBAL_FROM_AT } from "@/ui/format/time";

const kinds = {
  ITEM_THUMBNAIL: { format: "PNG", url: appConfig.PNG_URL },
  ITEM_EXTRA: { format: "JPEG", url: appConfig.JPG_URL },
} as const;

interface ItemImage {
  itemId: string;
  imageType: keyof typeof kinds;
  uri: string;
  clientId?: string;
}

/** Returns the id of the uploaded image. */
export async function uploadItemImage({ itemId, imageType, uri, clientId }: ItemImage): Promise<string> {
  const { format, url } = kinds[imageType];
  const { file } = await getSellingItemImageFile(uri, format);
  const form = await buildForm({ targetType: "ITEM", targetId: itemId, imageType, file, clientId });
  const { data } = await api.post<{ imageId?: string } | undefined>(url, form, {
    headers: MULTIPART,
    timeout: abortTimeout,
  });
  if (!data?.imageId) throw new Error("The server did not name the uploaded picture");
  return data.imageId;
}

/** Reports a failure and rethrows it. */
export async function hideImage(imageId: string) {
  const listSellingItemsArgs = { fromAt: GLOBAL_FROM_AT, statusIn: ["DRAFT", "REJECTED"] };
  await graphqlClient
    .mutate({
      mutation: USER_DELETE_UPLOAD_IMAGE,
      variables: { hideImageInput: { imageId } },
      refetchQueries: [{ query: SELLER_LIST_SELLING_ITEMS, variables: { listSellingItemsArgs } }],
    })
    .catch(reportAndRethrow(EnumResolverName.userDeleteImage));
}
