import type { Photo } from "./types";

interface Choice {
  isMultiple: boolean;
  withCamera?: boolean;
}

/** The browser's file dialog; on a phone it offers the photo library, or goes straight to the camera. */
export async function chooseFiles({ isMultiple, withCamera = false }: Choice): Promise<Photo[]> {
  // Without a recent tap the dialog stays shut, and would never answer.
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
  const photos = await Promise.all(files.map(measure));
  return photos.filter((photo) => photo !== undefined);
}

async function measure(file: File): Promise<Photo | undefined> {
  try {
    const { width, height } = await createImageBitmap(file);
    return { uri: URL.createObjectURL(file), width, height };
  } catch {
    // Not every picture that a phone can take can be drawn by a browser.
    return undefined;
  }
}
