import { OPERATOR_URL } from "@/config/appConfig";

/** Subscribes to the results that the page in `frame` posts. */
export function onPageResult<Result>(frame: HTMLIFrameElement, handler: (result: Result) => void): () => void {
  const listener = ({ source, origin, data }: MessageEvent) => {
    if (source === frame.contentWindow && origin === new URL(OPERATOR_URL).origin) handler(JSON.parse(data));
  };
  window.addEventListener("message", listener);
  return () => window.removeEventListener("message", listener);
}

/**
 * Opens the page of an outside service over the app. Resolves to its result, or to undefined when the user closes it.
 * Uses a modal dialog, because the app's own layers would otherwise take back the focus.
 */
export function openServicePage<Result>(address: string, title: string): Promise<Result | undefined> {
  const dialog = document.createElement("dialog");
  dialog.style.cssText = "width:100%;height:100%;max-width:none;max-height:none;margin:0;padding:0;border:0";
  const frame = document.createElement("iframe");
  frame.title = title;
  frame.src = address;
  frame.style.cssText = "width:100%;height:100%;border:0;display:block";
  dialog.append(frame);
  document.body.append(dialog);
  dialog.showModal();

  return new Promise((resolve) => {
    const close = (result?: Result) => {
      stopListening();
      dialog.remove();
      resolve(result);
    };
    const stopListening = onPageResult<Result | null>(frame, (result) => close(result ?? undefined));
    dialog.addEventListener("cancel", () => close());
  });
}
