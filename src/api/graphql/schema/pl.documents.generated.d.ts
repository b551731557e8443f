/* eslint-disable */
/* prettier-ignore */
import type { TadaDocumentNode, $tada } from 'gql.tada';

declare module 'gql.tada' {
 interface setupCache {
    /** @gql.tada/hash sha256:96b934e3552df442d2e04040a8c8cd87 */
    "\n  query Query {\n    userGetDeliveryCompanies { name type isOnlyNumeric }\n  }\n":
      TadaDocumentNode<{ userGetDeliveryCompanies: { name: string; type: "ACI" | "BGF" | "CJGLS" | "CVSNET" | "DAESIN" | "DHL" | "EMS" | "EPOST" | "FEDEX" | "HANJIN" | "HAPDONG" | "HOMEPICK" | "ILYANG" | "KYUNGDONG" | "LOGEN" | "LOTTE" | "UPS" | "VALEX" | "VESK"; isOnlyNumeric: boolean; }[]; }, {}, void>;
    /** @gql.tada/hash sha256:61b922a5c521e3a48908d8a9dc3d0260 */
    "\n  query Query($userCheckIsValidVeskMileInput: UserCheckIsValidVeskMileInput!) {\n    userCheckIsValidVeskMile(userCheckIsValidVeskMileInput: $userCheckIsValidVeskMileInput)\n  }\n":
      TadaDocumentNode<{ userCheckIsValidVeskMile: boolean; }, { userCheckIsValidVeskMileInput: { warehouseId: string; postalCode: string; }; }, void>;
  }
}
