import { DocumentTransform } from "@apollo/client";
import { type FragmentDefinitionNode, Kind, type SelectionNode, visit } from "graphql";

/** Their types are agreed with the services, and so are the fields under which the documents spread them. */
const AGREED_FRAGMENTS = [
  "CommonItemFields",
  "CommonPurchaseFields",
  "SellerDraftItemFields",
  "SellerDraftItemListFields",
  "SellerFields",
  "SellerItemFields",
  "SettlementMethodFields",
  "ShippingAddressFields",
  "UserProfileImageFields",
];

const isOwn = ({ name }: FragmentDefinitionNode) => !AGREED_FRAGMENTS.includes(name.value);

/**
 * Writes every other fragment out where it is spread, since the type that `schema/` gives that place is the app's own
 * guess. A service refuses a document that guesses wrong, and the cache would not match the fragment with the answer.
 */
export const spellOutOwnFragments = new DocumentTransform((document) => {
  const own = document.definitions.filter((node) => node.kind === Kind.FRAGMENT_DEFINITION).filter(isOwn);
  if (own.length === 0) return document;

  function spelledOut(selection: SelectionNode): readonly SelectionNode[] {
    if (selection.kind !== Kind.FRAGMENT_SPREAD) return [selection];
    const fragment = own.find(({ name }) => name.value === selection.name.value);
    return fragment ? fragment.selectionSet.selections.flatMap(spelledOut).filter(isNoTypename) : [selection];
  }

  return visit(document, {
    FragmentDefinition: (node) => (isOwn(node) ? null : undefined),
    SelectionSet: (node) => ({ ...node, selections: node.selections.flatMap(spelledOut) }),
  });
});

/** The selection in which a fragment is spread asks for it already. */
function isNoTypename(selection: SelectionNode) {
  return selection.kind !== Kind.FIELD || selection.name.value !== "__typename";
}
