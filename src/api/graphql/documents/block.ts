import { graphql } from "../pd";

export const USER_BAN_UER = graphql(`
  mutation BanUser($userBlameInput: UserBlameInput!) {
    banUser(userBlameInput: $userBlameInput)
  }
`);

export const USER_BAN_ITEM = graphql(`
  mutation BanItem($userBlameInput: UserBlameInput!) {
    banItem(userBlameInput: $userBlameInput)
  }
`);

export const BAN_REPORT_USER = graphql(`
  mutation BanUserWithReport($userBlameInput: UserBlameInput!) {
    banUserWithReport(userBlameInput: $userBlameInput)
  }
`);

export const UNBAN_REPORT_USER = graphql(`
  mutation UnbanUserWithReport($userBlameInput: UserBlameInput!) {
    unbanUserWithReport(userBlameInput: $userBlameInput)
  }
`);
