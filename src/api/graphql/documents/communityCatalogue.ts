import { graphql } from "../pc";

export const GET_MOMENT_DESIGNER_LIST = graphql(`
  query ListDesignerPostGroup($designerPostGroupArgs: PcListDesignerPostGroupArgs!) {
    listDesignerPostGroup(designerPostGroupArgs: $designerPostGroupArgs) {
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
  }
`);

/** By what the community's posts can be filtered. Answered by the community service: send it with `serviceName` "pc". */
export const GET_MOMENT_DESIGNER_CATEGORY_LINEUP_LIST = graphql(`
  query GetDesingersCategoryLineupList($designerPostGroupArgs: PcListDesignerPostGroupArgs!) {
    listDesignerPostGroup(designerPostGroupArgs: $designerPostGroupArgs) {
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
`);
