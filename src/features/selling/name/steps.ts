import { EnumBrazeEventIds } from "@/analytics/events";
import { logCompletedEvent } from "@/analytics/useLogEvent";
import { listLineups, listProducts } from "@/features/selling/name/catalogue";
import {
  type EnumItemDraftBottomSheetType,
  handleCloseUploadItemModal,
  handleOpenUploadItemModal,
  handleUpdateUploadItemModal,
  uploadItemModalVar,
} from "@/features/selling/name/pickerState";
import {
  type CatalogueEntry,
  handleUpdateSellingItem,
  handleUpdateSellingItemNameSetEmptyProduct,
  type ItemNaming,
  uploadSellingItemVar,
} from "@/state/selling/draft";

type Lineup = NonNullable<ItemNaming["lineup"]>;
type Product = NonNullable<ItemNaming["product"]>;

const picks = () => uploadItemModalVar().uploadItemModal;
const hasSizes = (lineup?: Lineup | null) => (lineup?.productCount ?? 0) > 1;

function goTo(bottomSheetType: EnumItemDraftBottomSheetType, uploadItemModal?: ItemNaming) {
  handleUpdateUploadItemModal({ bottomSheetType, uploadItemModal });
}

/** The picks as events name them. A step that is not given is left out: an empty property would hide its default. */
export function namesOf(naming: ItemNaming = {}) {
  const { designers, category, lineup, product } = naming;
  return {
    designer: designers?.[0]?.name,
    ...("category" in naming && { category: category?.name }),
    ...("lineup" in naming && { model_name: lineup?.name }),
    ...("product" in naming && { product_id: product?.id, product_name: product?.name }),
  };
}

const log = (event_id: EnumBrazeEventIds, naming: ItemNaming) => logCompletedEvent({ event_id, ...namesOf(naming) });

/** The step at which the item's present name was decided. */
function stepFor({ name, designers, category, lineup, product }: ItemNaming): EnumItemDraftBottomSheetType {
  if (!category?.id) return designers?.[0]?.id ? "CATEGORY" : "BRAND";
  if (!product?.id) return name ? "TEXT_FIELD" : "BRAND";
  return hasSizes(lineup) ? "SIZE_TYPE" : "MODEL";
}

export function openPickerOnDraft() {
  const { name, designers, category, lineup, product } = uploadSellingItemVar() ?? {};
  const naming = { name, designers, category, lineup, product };
  handleOpenUploadItemModal({ bottomSheetType: stepFor(naming), uploadItemModal: naming });
}

let questions = 0;

/** Nothing for a failure, and for an answer that comes after another tap, a step back or the sheet's closing. */
async function unlessOutdated<Answer>(question: Promise<Answer>): Promise<Answer | undefined> {
  const own = ++questions;
  const asked = picks();
  const answer = await question.catch(() => undefined);
  return own === questions && asked === picks() && uploadItemModalVar().open ? answer : undefined;
}

function finishWith(product: Product, lineup: ItemNaming["lineup"]) {
  handleUpdateSellingItem({ ...picks(), lineup, product, name: product.name, subName: "" });
  handleCloseUploadItemModal();
}

export function onPressBrand(designer: CatalogueEntry) {
  log(EnumBrazeEventIds.tap_upload_brand, { designers: [designer] });
  goTo("CATEGORY", { designers: [designer] });
}

export async function onPressCategory(category: CatalogueEntry) {
  const { designers } = picks();
  const lineups = await unlessOutdated(listLineups({ designers, category }));
  if (!lineups) return;
  log(EnumBrazeEventIds.tap_upload_category, { designers, category });
  goTo(lineups.length > 0 ? "MODEL" : "TEXT_FIELD", { category });
}

export async function onPressModel(lineup: Lineup) {
  const { designers, category } = picks();
  log(EnumBrazeEventIds.tap_upload_model, { designers, category, lineup });
  if (hasSizes(lineup)) return goTo("SIZE_TYPE", { lineup, product: null });
  const products = await unlessOutdated(listProducts(lineup.id));
  if (products?.[0]) finishWith(products[0], lineup);
  else if (products) goTo("TEXT_FIELD");
}

export function onPressProduct(product: Product) {
  log(EnumBrazeEventIds.tap_upload_product, { ...picks(), product });
  finishWith(product, picks().lineup);
}

/** A model that was picked stays, if only its size is not listed. */
export function onPressDirectInput() {
  const { designers, category, lineup } = picks();
  log(EnumBrazeEventIds.tap_upload_direct_input, { designers, category });
  goTo("TEXT_FIELD", {
    name: "",
    product: null,
    lineup: uploadItemModalVar().bottomSheetType === "MODEL" ? null : lineup,
  });
}

/** What stands in the field for a typed name at first. */
export function prefillOf({ name, lineup, product }: ItemNaming): string {
  if (product?.id) return "";
  return name || (lineup?.name ? `${lineup.name} ` : "");
}

export function completeTypedName(name: string) {
  if (!name) return;
  const { designers, category } = picks();
  log(EnumBrazeEventIds.tap_upload_direct_input_complete, { designers, category });
  handleUpdateSellingItemNameSetEmptyProduct({ ...picks(), name, subName: "" });
  handleCloseUploadItemModal();
}
