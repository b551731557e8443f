import { graphql } from "../pd";

/** Takes the person out of every chat room; the settings of development builds offer it. */
export const FB_EXIT_ENTIRE_CHATROOM = graphql(`
  mutation Mutation {
    firebaseExitEntireChatRoomWithUser
  }
`);
