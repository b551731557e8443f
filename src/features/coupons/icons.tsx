import { createIcon } from "@/assets/icons/createIcon";

export const IconCouponDownload = createIcon({ line: "M12 4v11M7.2 10.6L12 15.4l4.8-4.8M5 20h14", width: 12 });
export const IconCouponDownloaded = createIcon({ line: "M5 12.4l4.7 4.7L19.2 7", width: 12 });
