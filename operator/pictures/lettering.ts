interface Place {
  x: number;
  y: number;
  /** The most that the words may take. */
  width: number;
  height: number;
  color: string;
}

/** A house's name as houses like to write it. */
export function lettering(words: string, { x, y, width, height, color }: Place): string {
  const size = Math.min(height, (width * 1.3) / words.length);
  return `<text x="${x}" y="${y}" font-family="Didot,'Bodoni MT','Noto Serif','Noto Serif CJK KR',serif"
    font-size="${size.toFixed(2)}" letter-spacing="${(size * 0.06).toFixed(2)}" text-anchor="middle"
    fill="${color}">${words.replaceAll("&", "&amp;")}</text>`;
}
