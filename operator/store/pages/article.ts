import { type Markup, markup } from "../../outside/pages/markup";
import { messageButton } from "../storePage";

export interface Article {
  title: string;
  lead: string;
  /** Paragraphs by heading. */
  sections: Record<string, string>;
  /** Messages to the app by button label. The first is the main button. */
  buttons?: Record<string, object>;
}

export function articleMarkup({ title, lead, sections, buttons = {} }: Article): Markup {
  return markup`<h1>${title}</h1><p class="lead">${lead}</p>
    ${Object.entries(sections).map(([heading, text]) => markup`<section><h2>${heading}</h2><p>${text}</p></section>`)}
    ${Object.entries(buttons).map(([label, message], index) => messageButton(label, message, index === 0 ? "main" : "plain"))}`;
}
