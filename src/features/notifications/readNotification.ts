import graphqlClient from "@/api/graphql/client";
import { NOTI_GET_UNREAD_COUNT, USER_READ_NOTIFICATION } from "@/api/graphql/documents/notification";

/** Marks one entry of the centre as read. Should that fail, it is read with the others when the centre opens. */
export async function onReadNotification(notificationId: string | undefined, onRead: () => unknown) {
  if (!notificationId) return;
  try {
    await graphqlClient.mutate({
      mutation: USER_READ_NOTIFICATION,
      variables: { readNotificationInput: { notificationId } },
      fetchPolicy: "no-cache",
    });
    onRead();
    await graphqlClient.query({ query: NOTI_GET_UNREAD_COUNT, fetchPolicy: "network-only" });
  } catch {}
}
