import type { ItemDto } from "@/api/protocol/records/item";
import { SearchItemParams, SearchItemParams_OrderType, type SearchItemResult } from "@/api/protocol/records/itemSearch";
import { loadUntilDone } from "@/api/recovery";
import { DataState } from "@/features/home/itemGroups/DataState";
import type { FollowCallback } from "@/features/items/follow/useItemFollow";
import { withFollow } from "@/features/items/follow/withFollow";
import { appendItems } from "@/state/search/appendItems";
import { withFollowsOf } from "@/state/search/follow";
import { readPagesAgain, searchItems } from "@/state/slices/searchItemList";
import { userVar } from "@/state/user/session";

/** Loads further pages of a block whose first page came without search parameters. */
const defaultSearch = SearchItemParams.create({ orderType: SearchItemParams_OrderType.CREATED_AT, orderDesc: true });

export interface ItemPagesState {
  items: readonly ItemDto[];
  dataState: DataState;
  hasMore: boolean;
  /** Whether the last request failed. */
  hasFailed: boolean;
}

const initialState: ItemPagesState = { items: [], dataState: DataState.INITIALIZED, hasMore: false, hasFailed: false };

/**
 * The paged items of a block. They start with the page that came with the block, or with a filtered search. Only one
 * request is pending at a time, and an answer that arrives after the items were replaced is ignored.
 */
export class ItemPages {
  #state = initialState;
  /** The search for the next page. Without a token, there is none. */
  #next = defaultSearch;
  #pendingRequest: object | undefined;
  /** The page that came with the block, if the items start with it. */
  #firstPage: SearchItemResult | undefined;
  /** The search that the items belong to otherwise, as JSON. */
  #currentSearch: string | undefined;
  readonly #listeners = new Set<() => void>();

  constructor(firstPage?: SearchItemResult) {
    if (firstPage) this.showPage(firstPage);
  }

  readonly getState = () => this.#state;

  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => {
      this.#listeners.delete(listener);
    };
  };

  /** Replaces all items with a page that is already loaded. Returns false if it is the current first page. */
  showPage(page: SearchItemResult): boolean {
    if (page === this.#firstPage) return false;
    this.#firstPage = page;
    this.#currentSearch = undefined;
    this.#pendingRequest = undefined;
    this.#next = nextPageSearch(defaultSearch, page);
    this.#setState({ items: page.items, dataState: this.#loadedState, hasFailed: false });
    return true;
  }

  /**
   * Updates the first page, for example with the follows of a user who has signed in. If it still has the same items,
   * the further pages stay, and their follows are updated too. Otherwise replaces all items and returns true.
   */
  updateFirstPage(page: SearchItemResult): boolean {
    const { items } = page;
    const shown = this.#state.items;
    const hasSameItems =
      this.#firstPage !== undefined && items.length > 0 && items.every(({ id }, index) => id === shown[index]?.id);
    if (page === this.#firstPage || !hasSameItems) return this.showPage(page);
    this.#firstPage = page;
    const further = shown.slice(items.length);
    this.#setState({ ...this.#state, items: [...items, ...further] });
    if (userVar()?.id) this.#updateFollows(nextPageSearch(defaultSearch, page), further.length);
    return false;
  }

  #updateFollows(search: SearchItemParams, count: number) {
    loadUntilDone(() =>
      readPagesAgain(search, count, (newer) =>
        this.#setState({ ...this.#state, items: withFollowsOf(newer, this.#state.items) }),
      ),
    );
  }

  /** Starts a search. Removes the old items at once, unless they are from the same search. */
  async search(params: SearchItemParams) {
    const first = { ...params, nextToken: undefined };
    const serialized = JSON.stringify(first);
    const isRepeated = serialized === this.#currentSearch;
    this.#currentSearch = serialized;
    this.#firstPage = undefined;
    if (!isRepeated) this.#next = defaultSearch;
    this.#setState({
      items: isRepeated ? this.#state.items : [],
      dataState: DataState.INITIAL_LOADING,
      hasFailed: false,
    });
    await this.#load(first);
  }

  async loadMore() {
    if (this.#pendingRequest || this.#state.items.length === 0 || !this.#next.nextToken) return;
    this.#setState({ ...this.#state, dataState: DataState.MORE_LOADING });
    await this.#load(this.#next);
  }

  /** Shows a follow that the server has confirmed. */
  readonly applyFollow: FollowCallback = (update) => {
    this.#setState({ ...this.#state, items: withFollow(this.#state.items, update) });
  };

  /** Removes the follows of a user who has signed out. */
  readonly clearFollows = () => {
    this.#setState({ ...this.#state, items: this.#state.items.map((item) => ({ ...item, isFollowed: false })) });
  };

  async #load(params: SearchItemParams) {
    const request = {};
    this.#pendingRequest = request;
    const page = await searchItems({ params }).catch(() => undefined);
    if (this.#pendingRequest !== request) return;
    this.#pendingRequest = undefined;

    if (!page) {
      this.#setState({ ...this.#state, dataState: DataState.END_REACHED, hasFailed: true });
      return;
    }
    this.#next = nextPageSearch(params, page);
    this.#setState({
      items: params.nextToken ? appendItems(this.#state.items, page.items) : page.items,
      dataState: this.#loadedState,
      hasFailed: false,
    });
  }

  get #loadedState(): DataState {
    return this.#next.nextToken ? DataState.IDLE : DataState.END_REACHED;
  }

  #setState(state: Omit<ItemPagesState, "hasMore">) {
    this.#state = { ...state, hasMore: Boolean(this.#next.nextToken) };
    for (const listener of this.#listeners) listener();
  }
}

/** The next page uses the parameters that the server returned, with the page's token. */
function nextPageSearch(request: SearchItemParams, page: SearchItemResult): SearchItemParams {
  const nextToken = page.nextToken?.value ? page.nextToken : undefined;
  return { ...(page.params ?? request), nextToken };
}
