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
import { createLatestCheck } from "@/ui/timing/createLatestCheck";

type Lineup = NonNullable<ItemNaming["lineup"]>;
type Product = NonNullable<ItemNaming["product"]>;

const picks = () => uploadItemModalVar().uploadItemModal;
const hasSizes = (lineup?: Lineup | null) => (lineup?.productCount ?? 0) > 1;

function goToStep(bottomSheetType: EnumItemDraftBottomSheetType, uploadItemModal?: ItemNaming) {
  handleUpdateUploadItemModal({ bottomSheetType, uploadItemModal });
}

/** The selections as event properties. Omits missing steps, because an empty property would override its default. */
export function toEventProperties(naming: ItemNaming = {}) {
  const { designers, category, lineup, product } = naming;
  return {
    designer: designers?.[0]?.name,
    ...("category" in naming && { category: category?.name }),
    ...("lineup" in naming && { model_name: lineup?.name }),
    ...("product" in naming && { product_id: product?.id, product_name: product?.name }),
  };
}

const log = (event_id: EnumBrazeEventIds, naming: ItemNaming) =>
  logCompletedEvent({ event_id, ...toEventProperties(naming) });

/** The step on which the item's current name was chosen. */
function getStartStep({ name, designers, category, lineup, product }: ItemNaming): EnumItemDraftBottomSheetType {
  if (!category?.id) return designers?.[0]?.id ? "CATEGORY" : "BRAND";
  if (!product?.id) return name ? "TEXT_FIELD" : "BRAND";
  return hasSizes(lineup) ? "SIZE_TYPE" : "MODEL";
}

export function openNamePicker() {
  const { name, designers, category, lineup, product } = uploadSellingItemVar() ?? {};
  const naming = { name, designers, category, lineup, product };
  handleOpenUploadItemModal({ bottomSheetType: getStartStep(naming), uploadItemModal: naming });
}

const beginRequest = createLatestCheck();

/** Resolves to undefined if the request fails, or if the seller taps again, goes back or closes the sheet first. */
async function ignoreIfOutdated<Answer>(request: Promise<Answer>): Promise<Answer | undefined> {
  const isLatest = beginRequest();
  const picksAtRequest = picks();
  const answer = await request.catch(() => undefined);
  return isLatest() && picksAtRequest === picks() && uploadItemModalVar().open ? answer : undefined;
}

function saveProductName(product: Product, lineup: ItemNaming["lineup"]) {
  handleUpdateSellingItem({ ...picks(), lineup, product, name: product.name, subName: "" });
  handleCloseUploadItemModal();
}

export function onPressBrand(designer: CatalogueEntry) {
  log(EnumBrazeEventIds.tap_upload_brand, { designers: [designer] });
  goToStep("CATEGORY", { designers: [designer] });
}

export async function onPressCategory(category: CatalogueEntry) {
  const { designers } = picks();
  const lineups = await ignoreIfOutdated(listLineups({ designers, category }));
  if (!lineups) return;
  log(EnumBrazeEventIds.tap_upload_category, { designers, category });
  goToStep(lineups.length > 0 ? "MODEL" : "TEXT_FIELD", { category });
}

export async function onPressModel(lineup: Lineup) {
  const { designers, category } = picks();
  log(EnumBrazeEventIds.tap_upload_model, { designers, category, lineup });
  if (hasSizes(lineup)) return goToStep("SIZE_TYPE", { lineup, product: null });
  const products = await ignoreIfOutdated(listProducts(lineup.id));
  if (products?.[0]) saveProductName(products[0], lineup);
  else if (products) goToStep("TEXT_FIELD");
}

export function onPressProduct(product: Product) {
  log(EnumBrazeEventIds.tap_upload_product, { ...picks(), product });
  saveProductName(product, picks().lineup);
}

/** Keeps the selected model if only the size is entered by hand. */
export function onPressDirectInput() {
  const { designers, category, lineup } = picks();
  log(EnumBrazeEventIds.tap_upload_direct_input, { designers, category });
  goToStep("TEXT_FIELD", {
    name: "",
    product: null,
    lineup: uploadItemModalVar().bottomSheetType === "MODEL" ? null : lineup,
  });
}

/** The initial text of the field for a typed name. */
export function getInitialText({ name, lineup, product }: ItemNaming): string {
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
