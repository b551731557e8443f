import type { ItemDto } from "@/api/protocol/records/item";
import { SearchItemParams, SearchItemParams_OrderType, type SearchItemResult } from "@/api/protocol/records/itemSearch";
import { DataState } from "@/features/home/itemGroups/DataState";
import type { FollowCallback } from "@/features/items/follow/useItemFollow";
import { withFollow } from "@/features/items/follow/withFollow";
import { appendItems } from "@/state/search/appendItems";
import { searchItems } from "@/state/slices/searchItemList";

/** What continues a block that came without its search. */
const plainSearch = SearchItemParams.create({ orderType: SearchItemParams_OrderType.CREATED_AT, orderDesc: true });

export interface ShownItems {
  items: readonly ItemDto[];
  dataState: DataState;
  /** Whether there is a further page. */
  hasMore: boolean;
  /** The last request brought nothing because it failed. */
  hasFailed: boolean;
}

const nothingYet: ShownItems = { items: [], dataState: DataState.INITIALIZED, hasMore: false, hasFailed: false };

/**
 * The items of a block: the page that came with it or a search of one's own, and the pages behind. Only one request is
 * awaited at a time; an answer that comes after the items were replaced is dropped.
 */
export class ItemPages {
  #shown = nothingYet;
  /** The search that continues the shown items. Without a token there is no further page. */
  #next = plainSearch;
  #awaited: object | undefined;
  /** The ready page with which the items begin, if they do. */
  #firstPage: SearchItemResult | undefined;
  /** Otherwise the search that they answer, written out. */
  #searched: string | undefined;
  readonly #listeners = new Set<() => void>();

  constructor(firstPage?: SearchItemResult) {
    if (firstPage) this.showPage(firstPage);
  }

  readonly getShown = () => this.#shown;

  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => {
      this.#listeners.delete(listener);
    };
  };

  /** Starts anew with a page that is there already. The same page again changes nothing; then the answer is false. */
  showPage(page: SearchItemResult): boolean {
    if (page === this.#firstPage) return false;
    this.#firstPage = page;
    this.#searched = undefined;
    this.#awaited = undefined;
    this.#next = continuation(plainSearch, page);
    this.#show({ items: page.items, dataState: this.#restState, hasFailed: false });
    return true;
  }

  /**
   * Takes over the same page as it is for somebody else. What was loaded behind it stays, unless the page now lists
   * other items. Tells whether it started anew.
   */
  renewPage(page: SearchItemResult): boolean {
    const { items } = page;
    const shown = this.#shown.items;
    const isKnown = this.#firstPage !== undefined && items.length > 0;
    if (page === this.#firstPage || !isKnown || items.some(({ id }, index) => id !== shown[index]?.id)) {
      return this.showPage(page);
    }
    this.#firstPage = page;
    this.#show({ ...this.#shown, items: [...items, ...shown.slice(items.length)] });
    return false;
  }

  /** Starts anew with a search. Items of another one are gone at once; its own stay until it has answered. */
  async search(params: SearchItemParams) {
    const first = { ...params, nextToken: undefined };
    const written = JSON.stringify(first);
    const isRepeated = written === this.#searched;
    this.#searched = written;
    this.#firstPage = undefined;
    if (!isRepeated) this.#next = plainSearch;
    this.#show({ items: isRepeated ? this.#shown.items : [], dataState: DataState.INITIAL_LOADING, hasFailed: false });
    await this.#load(first);
  }

  async loadMore() {
    if (this.#awaited || this.#shown.items.length === 0 || !this.#next.nextToken) return;
    this.#show({ ...this.#shown, dataState: DataState.MORE_LOADING });
    await this.#load(this.#next);
  }

  /** Counts a follow that the server has confirmed. */
  readonly countFollow: FollowCallback = (update) => {
    this.#show({ ...this.#shown, items: withFollow(this.#shown.items, update) });
  };

  /** The hearts were those of a person who has left. */
  readonly forgetFollows = () => {
    this.#show({ ...this.#shown, items: this.#shown.items.map((item) => ({ ...item, isFollowed: false })) });
  };

  async #load(params: SearchItemParams) {
    const request = {};
    this.#awaited = request;
    const page = await searchItems({ params }).catch(() => undefined);
    if (this.#awaited !== request) return;
    this.#awaited = undefined;

    if (!page) {
      this.#show({ ...this.#shown, dataState: DataState.END_REACHED, hasFailed: true });
      return;
    }
    this.#next = continuation(params, page);
    this.#show({
      items: params.nextToken ? appendItems(this.#shown.items, page.items) : page.items,
      dataState: this.#restState,
      hasFailed: false,
    });
  }

  get #restState(): DataState {
    return this.#next.nextToken ? DataState.IDLE : DataState.END_REACHED;
  }

  #show(shown: Omit<ShownItems, "hasMore">) {
    this.#shown = { ...shown, hasMore: Boolean(this.#next.nextToken) };
    for (const listener of this.#listeners) listener();
  }
}

/** The server tells how it understood the search; what continues a page is that, with the page's token. */
function continuation(asked: SearchItemParams, page: SearchItemResult): SearchItemParams {
  const nextToken = page.nextToken?.value ? page.nextToken : undefined;
  return { ...(page.params ?? asked), nextToken };
}
