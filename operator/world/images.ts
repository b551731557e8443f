/** The folder of the picture host in which a picture lies. */
export type ImageFolder = "ITEM" | "USER" | "DESIGNER" | "BANNER" | "PM/CHAT" | "PC/POST";

export interface StoredImage {
  /** Its file name on the picture host. */
  id: string;
  folder: ImageFolder;
  createdAt: number;
  /** The phone's own id of a picture that it uploaded. */
  clientId?: string;
}

export function imageAddress(origin: string, { folder, id }: StoredImage): string {
  return `${origin}/media/${folder}/images/${id}`;
}
