import { type Markup, markup } from "../../outside/pages/markup";
import { tellButton } from "../storePage";

export interface Article {
  title: string;
  lead: string;
  /** Headings with their paragraphs. */
  sections: Record<string, string>;
  /** Labels of buttons with what they ask of the app; the first is the main one. */
  buttons?: Record<string, object>;
}

export function articleMarkup({ title, lead, sections, buttons = {} }: Article): Markup {
  return markup`<h1>${title}</h1><p class="lead">${lead}</p>
    ${Object.entries(sections).map(([heading, text]) => markup`<section><h2>${heading}</h2><p>${text}</p></section>`)}
    ${Object.entries(buttons).map(([label, message], place) => tellButton(label, message, place === 0 ? "main" : "plain"))}`;
}
