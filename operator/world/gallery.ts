/*
 * Remembers the subject of each picture by its id, while folder and time go only into the returned
 * image. Adding an id again replaces its subject.
 */
import type { ImageFolder, StoredImage, Subject } from "./images";

/** Stores what each picture of the picture host shows. */
export class Gallery {
  readonly #subjects = new Map<string, Subject>();

  constructor(private readonly openedAt: number) {}

  add(folder: ImageFolder, id: string, subject: Subject, createdAt = this.openedAt): StoredImage {
    this.#subjects.set(id, subject);
    return { id, folder, createdAt };
  }

  subjectOf(id: string): Subject | undefined {
    return this.#subjects.get(id);
  }
}
