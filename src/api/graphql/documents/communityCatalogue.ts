import { graphql } from "../pc";

const DESIGNER_GROUP_FIELDS = graphql(`
  fragment DesignerGroupFields on PcDesignerPostGroupEntity {
    id
    tier
    type
    name
    idx
    nameForKorean
    nameForEnglish
    status
    designerImage { url urlW1XH1 }
  }
`);

export const GET_MOMENT_DESIGNER_LIST = graphql(
  `
  query ListDesignerPostGroup($designerPostGroupArgs: PcListDesignerPostGroupArgs!) {
    listDesignerPostGroup(designerPostGroupArgs: $designerPostGroupArgs) {
      ...DesignerGroupFields
    }
  }
`,
  [DESIGNER_GROUP_FIELDS],
);

/** The filters for community posts. Belongs to the community service. Send it with `serviceName` "pc". */
export const GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST = graphql(
  `
  query GetDesingersCategoryLineupList($designerPostGroupArgs: PcListDesignerPostGroupArgs!) {
    listDesignerPostGroup(designerPostGroupArgs: $designerPostGroupArgs) {
      ...DesignerGroupFields
    }
    listCategoryPostGroups {
      id
      name
      nameForEnglish
      priority
      status
      nameForKorean
      designerImage { url urlW1XH1 id createdAt }
    }
    listAllLineups {
      image { url urlW1XH1 }
      name
      priority
      designerId
      id
      categoryIds
    }
  }
`,
  [DESIGNER_GROUP_FIELDS],
);
