type Look = Partial<CSSStyleDeclaration>;

export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  look: Look = {},
  text = "",
): HTMLElementTagNameMap[Tag] {
  const made = document.createElement(tag);
  const plain: Look =
    tag === "button" ? { background: "none", border: "none", cursor: "pointer", font: "inherit" } : {};
  Object.assign(made.style, plain, look);
  made.textContent = text;
  return made;
}

/** The browser's modal layer lies above the whole page, whatever the page has opened itself. */
export function openDialog(look: Look): HTMLDialogElement {
  const dialog = element("dialog", {
    background: "#fff",
    border: "none",
    borderRadius: "14px",
    boxSizing: "border-box",
    color: "#111",
    wordBreak: "keep-all",
    fontFamily: "Pretendard, sans-serif",
    ...look,
  });
  document.body.append(dialog);
  dialog.showModal();
  return dialog;
}
