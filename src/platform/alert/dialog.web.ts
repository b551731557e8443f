type Style = Partial<CSSStyleDeclaration>;

export function createElement<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  style: Style = {},
  text = "",
): HTMLElementTagNameMap[Tag] {
  const created = document.createElement(tag);
  const buttonReset: Style =
    tag === "button" ? { background: "none", border: "none", cursor: "pointer", font: "inherit" } : {};
  Object.assign(created.style, buttonReset, style);
  created.textContent = text;
  return created;
}

/** Opens a modal dialog, which is always above the rest of the page. */
export function openDialog(style: Style): HTMLDialogElement {
  const dialog = createElement("dialog", {
    background: "#fff",
    border: "none",
    borderRadius: "14px",
    boxSizing: "border-box",
    color: "#111",
    wordBreak: "keep-all",
    fontFamily: "Pretendard, sans-serif",
    ...style,
  });
  document.body.append(dialog);
  dialog.showModal();
  return dialog;
}
