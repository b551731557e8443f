import { Children, type PropsWithChildren } from "react";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";
import { FailureNotice } from "@/ui/failure/FailureNotice";

interface SectionsProps {
  /** When this changes, failed sections are rendered again. */
  subject?: unknown;
}

/** Renders each child in its own error boundary, so that an error in one section does not affect the others. */
export function Sections({ subject, children }: PropsWithChildren<SectionsProps>) {
  return Children.map(children, (section) => (
    <ErrorBoundary resetKey={subject} fallback={sectionFailed}>
      {section}
    </ErrorBoundary>
  ));
}

const sectionFailed = (retry: () => void) => <FailureNotice message="내용을 불러오지 못했습니다." onRetry={retry} />;
