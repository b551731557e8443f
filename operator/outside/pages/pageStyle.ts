/*
 * Holds the style sheet that `page` puts into the head of each page it builds. Colours of the
 * simulated service come in through `--accent` and `--on-accent`, which `page` sets on the body,
 * so the same rules serve a chat, a payment and a sign-in page. Staff pages use the wider
 * `main.wide` and add rules of their own.
 */
import { Markup } from "./markup";

/**
 * Has to be `Markup`: as a plain string, its quotes and `>` would be escaped on insertion, and
 * browsers don't decode such escapes inside a style element, so font names and child selectors
 * would break. Variants such as `.bubble.customer`, `textarea.letter` and `.row.cards` win over
 * their base rules by being more specific. A wide page leaves 920 - 40 = 880px for content, enough
 * for three cards (3 × 280 + 2 × 12 = 864) or two columns (2 × 380 + 16 = 776). Cards use
 * `auto-fill`, which keeps empty tracks, so a lone card isn't stretched across the row.
 */
export const pageStyle = new Markup(`
* { box-sizing: border-box; }
body { margin: 0; min-height: 100vh; background: #f5f5f6; color: #222; font: 15px/1.5 Pretendard, "Noto Sans KR", "Noto Sans CJK KR", sans-serif; word-break: keep-all; }
main { max-width: 480px; margin: 0 auto; padding: 24px 20px 40px; }
main.wide { max-width: 920px; }
h1 { margin: 0 0 4px; font-size: 22px; line-height: 1.35; }
h2 { margin: 0 0 12px; font-size: 17px; }
p { margin: 0 0 12px; }
a { color: inherit; }
.hint { color: #767676; font-size: 13px; }
form + .hint { margin-top: 12px; }
.bar { display: flex; align-items: center; justify-content: space-between; min-height: 56px; padding: 0 20px; background: var(--accent); color: var(--on-accent); font-weight: 700; }
.bar form { margin: 0; }
.bar button { width: auto; min-height: 40px; margin: 0; padding: 0 4px; background: none; color: inherit; font-weight: 500; }
main > section:first-child { margin-top: 0; }
section { margin: 16px 0; padding: 20px; border-radius: 14px; background: #fff; }
button { display: block; width: 100%; min-height: 50px; margin: 8px 0 0; padding: 10px 16px; border: 0; border-radius: 10px; background: #ececee; color: #222; font: inherit; font-weight: 600; cursor: pointer; }
button.main { background: var(--accent); color: var(--on-accent); }
button.choice { border: 1px solid #e3e3e6; background: #fff; text-align: left; font-weight: 500; }
button.choice strong { display: block; }
button:focus-visible, input:focus-visible, select:focus-visible, textarea:focus-visible, summary:focus-visible { outline: 2px solid #3b6cf6; outline-offset: 2px; }
label { display: block; margin: 0 0 12px; color: #5a5a5a; font-size: 13px; }
input, select, textarea { display: block; width: 100%; min-height: 44px; margin-top: 4px; padding: 9px 12px; border: 1px solid #d4d4d8; border-radius: 8px; background: #fff; color: #222; font: inherit; font-size: 15px; }
textarea { min-height: 96px; font: 12px/1.5 ui-monospace, "Noto Sans Mono", monospace; }
dl { display: grid; grid-template-columns: auto 1fr; gap: 6px 16px; margin: 0; }
dt { color: #767676; }
dd { margin: 0; text-align: right; overflow-wrap: anywhere; }
.zone { color: #d5322e; }
.bubble { width: fit-content; max-width: 80%; padding: 10px 14px; border-radius: 14px; background: #fff; white-space: pre-wrap; }
.bubble.customer { margin-left: auto; background: var(--accent); color: var(--on-accent); }
textarea.letter { min-height: 72px; font: inherit; }
.row { display: grid; grid-template-columns: repeat(auto-fit, minmax(140px, 1fr)); gap: 0 12px; }
.row.cards { grid-template-columns: repeat(auto-fill, minmax(280px, 1fr)); }
.cards > section { margin: 0 0 12px; }
.columns { columns: 2 380px; column-gap: 16px; }
.columns > section { break-inside: avoid; margin: 0 0 16px; }
output { display: block; margin-top: 8px; color: #1a7f45; font-size: 13px; }
.report { padding: 10px 0; border-top: 1px solid #eee; }
.report summary { cursor: pointer; overflow-wrap: anywhere; }
.report pre { overflow: auto; max-height: 320px; margin: 8px 0 0; padding: 10px; border-radius: 8px; background: #f5f5f6; font-size: 12px; }
.sum { font-size: 20px; font-weight: 700; }
`);
