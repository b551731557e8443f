import type { EventPoster } from "../world/images";
import { iconBody } from "./icons";
import { drawPiece } from "./piece";
import { seededRandom } from "./seededRandom";
import { shadow } from "./studio";

const INK = "#2b2023";
const WINE = "#a3243a";
const GOLD = "#cfa14e";
const CREAM = "#fff8ea";
const CONFETTI_COLORS = [GOLD, WINE, "#e9a9a4", "#e8c57c", "#7fa596"];
/** Colours of the light behind a prize. */
const GLOWS = ["#f3cfc6", "#f2dca9", "#cfe0d2", "#d8d6ee", "#f5d3b4"];

const SERIF = "'Noto Serif KR','Noto Serif CJK KR',serif";
const SANS = "'Noto Sans KR','Noto Sans CJK KR',sans-serif";

interface TextStyle {
  x?: number;
  y: number;
  size: number;
  color?: string;
  font?: string;
  spacing?: number;
}

function svgText(text: string, { x = 50, y, size, color = INK, font = SERIF, spacing = 0 }: TextStyle) {
  return `<text x="${x}" y="${y}" font-size="${size}" letter-spacing="${spacing}" font-family="${font}" font-weight="700"
    text-anchor="middle" fill="${color}">${text.replaceAll("&", "&amp;")}</text>`;
}

/** A background with rays of light around the point (50, y). */
function sunburst(height: number, y: number, background: string, glow: string) {
  const rays = Array.from({ length: 18 }, (_, ray) => `<path d="M0 0l-7-80h14z" transform="rotate(${ray * 20})"/>`);
  return `<radialGradient id="glow" gradientUnits="userSpaceOnUse" cx="50" cy="${y}" r="78">
      <stop stop-color="${glow}"/><stop offset=".45" stop-color="${glow}"/><stop offset="1" stop-color="${background}"/></radialGradient>
    <radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="66">
      <stop stop-color="#fff" stop-opacity=".6"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
    <radialGradient id="shade"><stop stop-color="${INK}" stop-opacity=".45"/><stop offset="1" stop-color="${INK}" stop-opacity="0"/></radialGradient>
    <rect width="100" height="${height}" fill="url(#glow)"/>
    <g transform="translate(50 ${y})" fill="url(#ray)">${rays.join("")}</g>`;
}

const CONFETTI_SHAPES = [
  (color: string) => `<rect width="2.400" height="1.100" rx=".2" fill="${color}"/>`,
  (color: string) => `<circle r=".7" fill="${color}"/>`,
  (color: string) => `<path d="M0-2.200Q0 0 2.200 0 0 0 0 2.200 0 0-2.200 0 0 0 0-2.200z" fill="${color}"/>`,
  (color: string) =>
    `<path d="M0 0q1.500-2 2.200 0t2.200 0" fill="none" stroke="${color}" stroke-width=".55" stroke-linecap="round"/>`,
];

/** Draws confetti at both sides, and keeps `clearWidth` in the middle free for text. */
function confetti(name: string, top: number, bottom: number, clearWidth: number, count: number) {
  const random = seededRandom(name);
  return Array.from({ length: count }, (_, index) => {
    const fromEdge = 2 + random.next() * (48 - clearWidth / 2);
    const x = index % 2 ? fromEdge : 100 - fromEdge;
    const y = top + ((bottom - top) * (index + random.next())) / count;
    const shape = random.pick(CONFETTI_SHAPES)?.(random.pick(CONFETTI_COLORS) ?? GOLD);
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${Math.round(random.next() * 180)})">${shape}</g>`;
  }).join("");
}

function placeOnFloor(drawing: string, x: number, floor: number, size: number) {
  return `${shadow(x, floor, size * 0.8)}
    <g transform="translate(${x} ${floor}) scale(${size / 32}) translate(-16 -30)">${drawing}</g>`;
}

function pedestal(y: number, radius: number) {
  const depth = radius * 0.17;
  const side = (drop: number) => `M${50 - radius} ${y + drop}a${radius} ${depth} 0 0 0 ${2 * radius} 0`;
  return `${shadow(50, y + 10, radius * 2.1)}
    <path d="${side(8)}v-8H${50 - radius}z" fill="${WINE}"/>
    <path d="${side(6.4)}" fill="none" stroke="${GOLD}" stroke-width=".5"/>
    <ellipse cx="50" cy="${y}" rx="${radius}" ry="${depth}" fill="${CREAM}" stroke="${GOLD}" stroke-width=".5"/>`;
}

const pieceOf = ({ kind, color, title }: EventPoster) =>
  drawPiece({ type: "piece", kind, color, brand: "", model: title });
const glowOf = ({ title }: EventPoster) => seededRandom(title).pick(GLOWS) ?? CREAM;

/** Leaves space for the app's header at the top and for its countdown at the bottom. */
function draw(poster: EventPoster) {
  const { title, subtitle = "", height } = poster;
  return `${sunburst(height, 98, "#eeebe7", glowOf(poster))}
    ${confetti(title, 18, 60, 76, 12)}${confetti(subtitle, 60, 150, 50, 30)}
    ${svgText("VESK WEEKLY", { y: 25, size: 3, color: WINE, spacing: 1.2 })}
    ${svgText("LUCKY", { y: 41, size: 16, spacing: 0.8 })}${svgText("DRAW", { y: 56.5, size: 16, color: WINE, spacing: 0.8 })}
    ${pedestal(119, 30)}${placeOnFloor(pieceOf(poster), 50, 120, 44)}${placeOnFloor(iconBody("wrapped-gift"), 83, 133, 15)}
    ${svgText(subtitle, { y: 145, size: 3.4, color: WINE, spacing: 1 })}${svgText(title, { y: 154, size: 6.6 })}`;
}

function prize(poster: EventPoster) {
  return `${sunburst(100, 46, "#f4efe8", glowOf(poster))}${confetti(poster.title, 6, 80, 52, 22)}
    ${pedestal(67, 28)}${placeOnFloor(pieceOf(poster), 50, 68, 40)}
    ${svgText(poster.title, { y: 92, size: 7 })}`;
}

function stamp(x: number, label: string, face: string) {
  return `<circle cx="${x}" cy="95" r="7" fill="${face === "P" ? GOLD : WINE}"/>
    <circle cx="${x}" cy="95" r="5.800" fill="none" stroke="${CREAM}" stroke-width=".35" stroke-dasharray=".4 .9"/>
    ${svgText(face, { x, y: 97.5, size: 7, color: CREAM })}${svgText(label, { x, y: 107.6, size: 3.2, font: SANS })}`;
}

function attendance(poster: EventPoster) {
  const { title, subtitle = "", height } = poster;
  return `${sunburst(height, 58, "#fbf1df", "#f6d99c")}${confetti(title, 3, 36, 72, 12)}${confetti(subtitle, 36, 76, 56, 14)}
    ${svgText("DAILY CHECK-IN", { y: 11, size: 2.8, color: WINE, spacing: 1.1 })}
    ${svgText(title, { y: 24, size: 11 })}${svgText(subtitle, { y: 32, size: 4, color: WINE, font: SANS })}
    ${placeOnFloor(iconBody("spiral-calendar"), 50, 76, 39)}${placeOnFloor(iconBody("wrapped-gift"), 72, 78, 20)}
    ${placeOnFloor(pieceOf(poster), 28, 78, 20)}
    <rect x="7" y="83" width="86" height="29" rx="3" fill="#fff"/>
    <path d="M24 95h52" stroke="${GOLD}" stroke-width=".5" stroke-dasharray="1 1.200"/>
    ${stamp(24, "1일차", "1")}${stamp(50, "2일차", "2")}${stamp(76, "포인트 받기", "P")}`;
}

const MOTIFS = { draw, prize, attendance };

export const eventPoster = (poster: EventPoster) => MOTIFS[poster.motif](poster);
