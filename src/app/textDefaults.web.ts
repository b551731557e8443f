/** Browsers never scale texts by themselves; inputs are told not to correct once, for the whole page. */
export function fixTextDefaults() {
  document.body.setAttribute("autocorrect", "off");
  document.body.setAttribute("spellcheck", "false");
}
