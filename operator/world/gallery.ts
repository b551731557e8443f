import type { ImageFolder, StoredImage, Subject } from "./images";

/** The picture host: what each stored picture shows. */
export class Gallery {
  readonly #subjects = new Map<string, Subject>();

  constructor(private readonly openedAt: number) {}

  hang(folder: ImageFolder, id: string, subject: Subject, createdAt = this.openedAt): StoredImage {
    this.#subjects.set(id, subject);
    return { id, folder, createdAt };
  }

  subjectOf(id: string): Subject | undefined {
    return this.#subjects.get(id);
  }
}
