import graphqlClient from "@/api/graphql/client";
import { NOTI_GET_UNREAD_COUNT, USER_READ_NOTIFICATION } from "@/api/graphql/documents/notification";

/** Marks one notification as read. Ignores failures, because opening the notification centre marks all as read. */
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
