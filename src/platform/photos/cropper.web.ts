/*
 * Shows a photo in a dialog and turns the user's dragging and zooming into a rectangle in the
 * photo's pixels. The handlers share `x` and `y`, the photo's top left corner in the frame, and
 * `scale`, the screen pixels per photo pixel. Every change ends in `applyPosition`, which limits
 * and draws the position, so the result lies within the photo.
 */
import { createElement, openDialog } from "../alert/dialog.web";
import type { Rectangle } from "./types";

/** The largest frame whose dialog still fits on the narrowest phone. */
const FRAME_SIZE = 288;

/** Lets the user move and enlarge the photo under a fixed square frame. Resolves to the part in the frame. */
export async function openCropDialog(uri: string): Promise<Rectangle> {
  const picture = createElement("img", { position: "absolute", maxWidth: "none", transformOrigin: "0 0" });
  picture.src = uri;
  picture.draggable = false;
  // The natural size is known only after loading. A picture that cannot be decoded rejects here,
  // before a dialog opens.
  await picture.decode();

  const { naturalWidth, naturalHeight } = picture;
  // The shorter side just fills the frame. A photo of 4000 × 3000 gets 288 / 3000 = 0.096, so it
  // is 384 wide and starts at x = -48.
  const minScale = FRAME_SIZE / Math.min(naturalWidth, naturalHeight);
  let scale = minScale;
  let x = (FRAME_SIZE - naturalWidth * scale) / 2;
  let y = (FRAME_SIZE - naturalHeight * scale) / 2;

  const applyPosition = () => {
    // Leaves no gap in the frame: at a width of 384, x stays between -96 and 0.
    x = Math.min(0, Math.max(x, FRAME_SIZE - naturalWidth * scale));
    y = Math.min(0, Math.max(y, FRAME_SIZE - naturalHeight * scale));
    picture.style.transform = `translate(${x}px, ${y}px) scale(${scale})`;
  };
  const zoom = (factor: number) => {
    const nextScale = minScale * factor;
    const center = FRAME_SIZE / 2;
    // Keeps the same photo point at the frame's center. From x = -48 at 0.096 that point is 192 /
    // 0.096 = 2000, so at 0.192 x becomes 144 - 384 = -240.
    x = center - ((center - x) / scale) * nextScale;
    y = center - ((center - y) / scale) * nextScale;
    scale = nextScale;
    applyPosition();
  };
  applyPosition();

  const frame = createElement("div", {
    cursor: "grab",
    height: `${FRAME_SIZE}px`,
    overflow: "hidden",
    position: "relative",
    touchAction: "none",
    width: `${FRAME_SIZE}px`,
  });
  frame.append(picture);
  // With the pointer captured, a drag continues outside the frame.
  frame.onpointerdown = ({ pointerId }) => frame.setPointerCapture(pointerId);
  frame.onpointermove = ({ buttons, movementX, movementY }) => {
    if (buttons === 0) return;
    x += movementX;
    y += movementY;
    applyPosition();
  };

  const slider = createElement("input", { accentColor: "#222", display: "block", margin: "16px 0", width: "100%" });
  Object.assign(slider, { type: "range", min: "1", max: "4", step: "0.01", value: "1", ariaLabel: "확대" });
  slider.oninput = () => zoom(slider.valueAsNumber);

  return new Promise((resolve, reject) => {
    const dialog = openDialog({ padding: "16px", overflow: "hidden" });
    const cancel = () => {
      dialog.remove();
      reject(new Error("The user cancelled the crop"));
    };
    const finish = () => {
      dialog.remove();
      // Dividing by the scale leads back to photo pixels: x = -48 at 0.096 gives 500, and the side
      // is 288 / 0.096 = 3000.
      resolve({ x: -x / scale, y: -y / scale, width: FRAME_SIZE / scale, height: FRAME_SIZE / scale });
    };

    const cancelButton = createElement("button", { padding: "8px" }, "취소");
    const doneButton = createElement("button", { fontWeight: "600", padding: "8px" }, "완료");
    const buttons = createElement("div", { display: "flex", justifyContent: "space-between" });
    cancelButton.onclick = cancel;
    doneButton.onclick = finish;
    dialog.oncancel = cancel;
    buttons.append(cancelButton, doneButton);
    dialog.append(frame, slider, buttons);
  });
}
