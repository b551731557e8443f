import { DocumentTransform } from "@apollo/client";
import { type FragmentDefinitionNode, Kind, type SelectionNode, visit } from "graphql";

/** The services use the same type names for these fragments as `schema/`. */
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
 * Replaces the spreads of all other fragments by their fields, because their type names in `schema/` may differ from the
 * service's. A service refuses a fragment with an unknown type name, and the cache would not match it with the response.
 */
export const inlineOwnFragments = new DocumentTransform((document) => {
  const ownFragments = document.definitions.filter((node) => node.kind === Kind.FRAGMENT_DEFINITION).filter(isOwn);
  if (ownFragments.length === 0) return document;

  function inlineSpreads(selection: SelectionNode): readonly SelectionNode[] {
    if (selection.kind !== Kind.FRAGMENT_SPREAD) return [selection];
    const fragment = ownFragments.find(({ name }) => name.value === selection.name.value);
    return fragment ? fragment.selectionSet.selections.flatMap(inlineSpreads).filter(isNotTypename) : [selection];
  }

  return visit(document, {
    FragmentDefinition: (node) => (isOwn(node) ? null : undefined),
    SelectionSet: (node) => ({ ...node, selections: node.selections.flatMap(inlineSpreads) }),
  });
});

/** Used to remove `__typename` from inlined fields, because the surrounding selection already has it. */
function isNotTypename(selection: SelectionNode) {
  return selection.kind !== Kind.FIELD || selection.name.value !== "__typename";
}
