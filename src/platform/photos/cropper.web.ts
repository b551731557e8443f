import { element, openDialog } from "../alert/dialog.web";
import type { Rectangle } from "./types";

/** With its margins, as wide as a dialog may be on the narrowest phone. */
const FRAME = 288;

/** The photo slides and grows under a fixed square frame. */
export async function letUserCrop(uri: string): Promise<Rectangle> {
  const picture = element("img", { position: "absolute", maxWidth: "none", transformOrigin: "0 0" });
  picture.src = uri;
  picture.draggable = false;
  await picture.decode();

  const { naturalWidth, naturalHeight } = picture;
  const smallest = FRAME / Math.min(naturalWidth, naturalHeight);
  let scale = smallest;
  let x = (FRAME - naturalWidth * scale) / 2;
  let y = (FRAME - naturalHeight * scale) / 2;

  const place = () => {
    x = Math.min(0, Math.max(x, FRAME - naturalWidth * scale));
    y = Math.min(0, Math.max(y, FRAME - naturalHeight * scale));
    picture.style.transform = `translate(${x}px, ${y}px) scale(${scale})`;
  };
  const zoom = (factor: number) => {
    const next = smallest * factor;
    const centre = FRAME / 2;
    x = centre - ((centre - x) / scale) * next;
    y = centre - ((centre - y) / scale) * next;
    scale = next;
    place();
  };
  place();

  const frame = element("div", {
    cursor: "grab",
    height: `${FRAME}px`,
    overflow: "hidden",
    position: "relative",
    touchAction: "none",
    width: `${FRAME}px`,
  });
  frame.append(picture);
  frame.onpointerdown = ({ pointerId }) => frame.setPointerCapture(pointerId);
  frame.onpointermove = ({ buttons, movementX, movementY }) => {
    if (buttons === 0) return;
    x += movementX;
    y += movementY;
    place();
  };

  const slider = element("input", { accentColor: "#222", display: "block", margin: "16px 0", width: "100%" });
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
      resolve({ x: -x / scale, y: -y / scale, width: FRAME / scale, height: FRAME / scale });
    };

    const cancelButton = element("button", { padding: "8px" }, "취소");
    const doneButton = element("button", { fontWeight: "600", padding: "8px" }, "완료");
    const buttons = element("div", { display: "flex", justifyContent: "space-between" });
    cancelButton.onclick = cancel;
    doneButton.onclick = finish;
    dialog.oncancel = cancel;
    buttons.append(cancelButton, doneButton);
    dialog.append(frame, slider, buttons);
  });
}
