import type { Photo } from "./types";

interface Choice {
  isMultiple: boolean;
  withCamera?: boolean;
}

/** Opens the browser's file dialog. On a phone it offers the photo library, or opens the camera (`withCamera`). */
export async function chooseFiles({ isMultiple, withCamera = false }: Choice): Promise<Photo[]> {
  // Without a recent tap the browser does not open the dialog, and the promise would never resolve.
  if (!navigator.userActivation.isActive) return [];

  const input = document.createElement("input");
  input.type = "file";
  input.accept = "image/*";
  input.multiple = isMultiple;
  if (withCamera) input.setAttribute("capture", "environment");

  const files = await new Promise<File[]>((resolve) => {
    input.onchange = () => resolve(Array.from(input.files ?? []));
    input.oncancel = () => resolve([]);
    input.click();
  });
  const photos = await Promise.all(files.map(toPhoto));
  return photos.filter((photo) => photo !== undefined);
}

async function toPhoto(file: File): Promise<Photo | undefined> {
  try {
    const { width, height } = await createImageBitmap(file);
    return { uri: URL.createObjectURL(file), width, height };
  } catch {
    // Browsers cannot decode every format that phones use.
    return undefined;
  }
}
