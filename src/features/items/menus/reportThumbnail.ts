import graphqlClient from "@/api/graphql/client";
import { USER_HIDE_THUMBNAIL } from "@/api/graphql/documents/item";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Reports that an item's picture is badly cut out. Only company members can do this. */
export async function reportThumbnail(itemId: string) {
  try {
    const { data } = await graphqlClient.mutate({ mutation: USER_HIDE_THUMBNAIL, variables: { itemId } });
    handleOpenToastMessage(data?.userHideThumbnail ? "누끼 제보를 완료하였습니다!" : "인하우스 멤버가 아닙니다.");
  } catch {
    handleOpenToastMessage("누끼 제보에 실패하였습니다!");
  }
}
