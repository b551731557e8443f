/* eslint-disable */
/* prettier-ignore */

export type introspection_types = {
    'Boolean': unknown;
    'PlDeliveryCompany': { kind: 'OBJECT'; name: 'PlDeliveryCompany'; fields: { 'isOnlyNumeric': { name: 'isOnlyNumeric'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; 'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; 'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PlDeliveryCompanyEnum'; ofType: null; }; } }; }; };
    'PlDeliveryCompanyEnum': { name: 'PlDeliveryCompanyEnum'; enumValues: 'ACI' | 'BGF' | 'CJGLS' | 'CVSNET' | 'DAESIN' | 'DHL' | 'EMS' | 'EPOST' | 'FEDEX' | 'HANJIN' | 'HAPDONG' | 'HOMEPICK' | 'ILYANG' | 'KYUNGDONG' | 'LOGEN' | 'LOTTE' | 'UPS' | 'VALEX' | 'VESK'; };
    'Query': { kind: 'OBJECT'; name: 'Query'; fields: { 'userCheckIsValidVeskMile': { name: 'userCheckIsValidVeskMile'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; 'userGetDeliveryCompanies': { name: 'userGetDeliveryCompanies'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'PlDeliveryCompany'; ofType: null; }; }; }; } }; }; };
    'String': unknown;
    'UserCheckIsValidVeskMileInput': { kind: 'INPUT_OBJECT'; name: 'UserCheckIsValidVeskMileInput'; isOneOf: false; inputFields: [{ name: 'postalCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'warehouseId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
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
  name: 'pl';
  query: 'Query';
  mutation: never;
  subscription: never;
  types: introspection_types;
};

import * as gqlTada from 'gql.tada';
