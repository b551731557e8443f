import { Children, type PropsWithChildren } from "react";
import { Contained } from "@/ui/failure/Contained";
import { FailureNotice } from "@/ui/failure/FailureNotice";

interface SectionsProps {
  /** What the sections show. When it changes, one that has failed is tried again. */
  subject?: unknown;
}

/** The sections of a page. Where one throws, a notice takes its place and the others stay. */
export function Sections({ subject, children }: PropsWithChildren<SectionsProps>) {
  return Children.map(children, (section) => (
    <Contained subject={subject} fallback={sectionFailed}>
      {section}
    </Contained>
  ));
}

const sectionFailed = (retry: () => void) => <FailureNotice message="내용을 불러오지 못했습니다." onRetry={retry} />;
