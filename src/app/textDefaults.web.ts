/** Turns off autocorrection for the whole page. Browsers do not scale fonts by themselves. */
export function fixTextDefaults() {
  document.body.setAttribute("autocorrect", "off");
  document.body.setAttribute("spellcheck", "false");
}
