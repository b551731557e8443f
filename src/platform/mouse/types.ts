export interface Mouse {
  /** From now on a mouse drags whatever a finger can scroll, and no drag is a click. */
  letMouseDrag(): void;
  /** A list inside the view is dragged down beyond its top: by how much, and nothing once it is let go. */
  onMousePull(view: unknown, handler: (distance: number | undefined) => void): () => void;
  /** The wheel over the view stands for two fingers: by what factor they would enlarge it. */
  onMouseZoom(view: unknown, handler: (factor: number) => void): () => void;
}
