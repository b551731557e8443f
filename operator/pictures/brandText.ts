interface TextBox {
  x: number;
  y: number;
  /** Maximum width of the text. */
  width: number;
  height: number;
  color: string;
}

/** Draws a brand's name in the style of a logo. */
export function brandText(name: string, { x, y, width, height, color }: TextBox): string {
  const size = Math.min(height, (width * 1.3) / name.length);
  return `<text x="${x}" y="${y}" font-family="Didot,'Bodoni MT','Noto Serif','Noto Serif CJK KR',serif"
    font-size="${size.toFixed(2)}" letter-spacing="${(size * 0.06).toFixed(2)}" text-anchor="middle"
    fill="${color}">${name.replaceAll("&", "&amp;")}</text>`;
}
