/** A block that only carries a link for other readers of the deck. It takes no space. */
export function HomeLink() {
  return null;
}
