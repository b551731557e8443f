/* eslint-disable */
/* prettier-ignore */

export type introspection_types = {
    'Boolean': unknown;
    'ID': unknown;
    'PcImageEntity': { kind: 'OBJECT'; name: 'PcImageEntity'; fields: { 'id': { name: 'id'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'ID'; ofType: null; }; } }; 'urlW1XH1': { name: 'urlW1XH1'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'PcPostEntity': { kind: 'OBJECT'; name: 'PcPostEntity'; fields: { 'id': { name: 'id'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'ID'; ofType: null; }; } }; 'images': { name: 'images'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'PcImageEntity'; ofType: null; }; }; }; } }; }; };
    'PcPostOrderTypeEnum': { name: 'PcPostOrderTypeEnum'; enumValues: 'ACCURACY' | 'COMMENT_COUNT' | 'CREATED_AT' | 'FOLLOW_COUNT' | 'ITEM_RELATED' | 'LATEST_COMMENT' | 'REACTION_COUNT' | 'VIEW_COUNT'; };
    'PcPostPage': { kind: 'OBJECT'; name: 'PcPostPage'; fields: { 'posts': { name: 'posts'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'PcPostEntity'; ofType: null; }; }; }; } }; }; };
    'PcPostStatusEnum': { name: 'PcPostStatusEnum'; enumValues: 'BANNED' | 'DELETED' | 'DRAFT' | 'HIDE' | 'PUBLISHED' | 'REPORTED'; };
    'PcSearchEngineTypeEnum': { name: 'PcSearchEngineTypeEnum'; enumValues: 'ALGORIA' | 'CLOUD_SEARCH' | 'IN_HOUSE'; };
    'PcSearchPostsArgs': { kind: 'INPUT_OBJECT'; name: 'PcSearchPostsArgs'; isOneOf: false; inputFields: [{ name: 'orderType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PcPostOrderTypeEnum'; ofType: null; }; }; defaultValue: null }, { name: 'isDesc'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; }; defaultValue: null }, { name: 'statusList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PcPostStatusEnum'; ofType: null; }; }; }; }; defaultValue: null }, { name: 'engineType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PcSearchEngineTypeEnum'; ofType: null; }; }; defaultValue: null }, { name: 'categoryIds'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; }; defaultValue: null }, { name: 'designerIds'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; }; defaultValue: null }, { name: 'lineupIds'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; }; defaultValue: null }, { name: 'itemIds'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; defaultValue: null }]; };
    'Query': { kind: 'OBJECT'; name: 'Query'; fields: { 'userSearchPosts': { name: 'userSearchPosts'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'PcPostPage'; ofType: null; }; } }; }; };
    'String': unknown;
};

/** An IntrospectionQuery representation of your schema.
 *
 * @remarks
 * This is an introspection of your schema saved as a file by GraphQLSP.
 * It will automatically be used by `gql.tada` to infer the types of your GraphQL documents.
 * If you need to reuse this data or update your `scalars`, update `tadaOutputLocation` to
 * instead save to a .ts instead of a .d.ts file.
 */
export type introspection = {
  name: 'pc';
  query: 'Query';
  mutation: never;
  subscription: never;
  types: introspection_types;
};

import * as gqlTada from 'gql.tada';
