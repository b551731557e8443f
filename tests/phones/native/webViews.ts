import { type Device, OPERATOR_ORIGIN } from "./device";
import { fetchFromOperator } from "./network";
import type { Behaviour, Renderer } from "./renderer";
import type { View } from "./view";

export const WEB_VIEW = "RNCWebView";

/** The page in a web view. Its scripts do not run: the test sends the page's messages. */
export interface WebPage {
  address: string;
  html: string;
  /** The messages and scripts that the app has sent to the page. */
  received: string[];
}

export class WebViews implements Behaviour {
  readonly #pages = new Map<number, WebPage>();
  readonly #sources = new Map<number, string>();

  constructor(
    private readonly device: Device,
    private readonly renderer: Renderer,
  ) {}

  pageOf({ tag }: View): WebPage | undefined {
    return this.#pages.get(tag);
  }

  onMount(view: View) {
    this.onChange(view);
  }

  onChange(view: View) {
    const source: { uri?: string; html?: string } = Object(view.props.newSource);
    if (this.#sources.get(view.tag) === JSON.stringify(source)) return;
    this.#sources.set(view.tag, JSON.stringify(source));
    void this.#load(view, source.uri ?? "about:blank", source.html);
  }

  onCommand(view: View, name: string, [text]: unknown[]) {
    if (name === "postMessage" || name === "injectJavaScript") this.pageOf(view)?.received.push(String(text));
  }

  /** Sends a message from the page to the app. */
  post(view: View, data: string, url = this.pageOf(view)?.address) {
    this.renderer.emit(view, "topMessage", { url, data });
  }

  /** The page navigates to another address, and the app must allow it first. */
  requestNavigation(view: View, url: string) {
    this.#askApp(view, url, url);
  }

  /** The same for a frame in the page. Android asks the app only about addresses that are not web pages. */
  requestFrameNavigation(view: View, url: string) {
    if (this.device.isAndroid && /^(https?|about):/.test(url)) return;
    this.#askApp(view, url, this.pageOf(view)?.address);
  }

  #askApp(view: View, url: string, mainDocumentURL?: string) {
    const ofFrames = this.device.isAndroid ? {} : { mainDocumentURL, isTopFrame: url === mainDocumentURL };
    this.renderer.emit(view, "topShouldStartLoadWithRequest", { url, lockIdentifier: view.tag, ...ofFrames });
  }

  /** The web view loads another page, or fails to load it. */
  navigate(view: View, url: string, isReachable = true) {
    void this.#load(view, url, "", isReachable);
  }

  /** Receives the app's decision about a navigation. */
  readonly module = {
    shouldStartLoadWithLockIdentifier: (isAllowed: boolean, tag: number) =>
      this.device.calls.push({ module: WEB_VIEW, method: isAllowed ? "allow" : "refuse", args: [tag] }),
  };

  async #load(view: View, url: string, html = "", isReachable = true) {
    const state = { url, title: "", canGoBack: false, canGoForward: false };
    const page = { address: url, html, received: [] };
    this.#pages.set(view.tag, page);
    this.renderer.emit(view, "topLoadingStart", { ...state, loading: true });
    if (!isReachable) {
      this.renderer.emit(view, "topLoadingError", { ...state, loading: false, code: -1009, description: "offline" });
      return;
    }
    if (url.startsWith(OPERATOR_ORIGIN))
      page.html = String((await fetchFromOperator(this.device, url, { method: "GET" })).bytes);
    this.renderer.emit(view, "topLoadingProgress", { ...state, progress: 1 });
    this.renderer.emit(view, "topLoadingFinish", { ...state, loading: false });
  }
}
