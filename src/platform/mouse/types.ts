export interface Mouse {
  /** Lets a mouse drag everything that a finger can scroll. A drag does not count as a click. */
  enableMouseDrag(): void;
  /** Called while the mouse drags a list in the view down beyond its top, and with undefined on release. */
  onMousePull(view: unknown, handler: (distance: number | undefined) => void): () => void;
  /** Called when the mouse wheel turns over the view, with the factor by which to enlarge its content. */
  onMouseZoom(view: unknown, handler: (factor: number) => void): () => void;
}
