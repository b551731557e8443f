/* eslint-disable */
/* prettier-ignore */
import type { TadaDocumentNode, $tada } from 'gql.tada';

declare module 'gql.tada' {
 interface setupCache {
    /** @gql.tada/hash sha256:8b8e5a8a78a70a456821e95555c72c9a */
    "\n  mutation UserGetReturnedRequestedItem($userReturnedRequestedItemInput: UserReturnedRequestedItemInput!) {\n    userGetReturnedRequestedItem(userReturnedRequestedItemInput: $userReturnedRequestedItemInput) {\n      id\n    }\n  }\n":
      TadaDocumentNode<{ userGetReturnedRequestedItem: { id: string; }; }, { userReturnedRequestedItemInput: { returningAddress: { lng?: number | null | undefined; lat?: number | null | undefined; detail: string; englishAddress?: string | null | undefined; roadAddress: string; jibunAddress: string; phoneNumber: string; postalCode: string; name: string; }; isDefault?: boolean | null | undefined; inspectionId: string; requestedItemId: string; }; }, void>;
  }
}
