import { graphql } from "../pd";

export const USER_LIST_COLORS = graphql(`
  query Query {
    userListColors { rColor gColor bColor type nameForKorean position }
  }
`);
