/** Renders nothing, because this block only holds a link for other clients. */
export function HomeLink() {
  return null;
}
