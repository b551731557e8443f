export interface Mouse {
  /** From now on a mouse drags whatever a finger can scroll. */
  letMouseDrag(): void;
  /** A list inside the view is dragged down beyond its top: by how much, and nothing once it is let go. */
  onMousePull(view: unknown, handler: (distance: number | undefined) => void): () => void;
}
