import { DocumentTransform } from "@apollo/client";
import { type FragmentDefinitionNode, Kind, type SelectionNode, visit } from "graphql";

/** The types whose names are agreed with the services. What `schema/` calls any other is the app's own choice. */
const AGREED_TYPES = ["ImageEntity", "ItemEntity", "PurchaseEntity", "SettlementMethodEntity", "ShippingAddressEntity"];

const isOwn = ({ typeCondition }: FragmentDefinitionNode) => !AGREED_TYPES.includes(typeCondition.name.value);

/**
 * Writes a fragment on a type of the app's own naming out where it is spread. A service refuses a document that names
 * a type which it does not know, and the cache would not match the fragment with the answer.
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
