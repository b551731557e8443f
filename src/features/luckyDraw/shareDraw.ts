import { trackErrorBase } from "@/api/graphql/errorReports";
import { shareText } from "@/platform/share";

export function shareDraw(shareUrl: string) {
  shareText({ title: "", message: shareUrl }).catch((error) => trackErrorBase({ error }));
}
