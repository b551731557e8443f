import { type ComponentType, memo } from "react";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";

/** Wraps a row or card in `memo` and an error boundary. After an error it renders again when its props change. */
export function withErrorBoundary<Props extends object>(Row: ComponentType<Props>) {
  return memo(function RowWithErrorBoundary(props: Props) {
    return (
      <ErrorBoundary resetKey={props}>
        <Row {...props} />
      </ErrorBoundary>
    );
  });
}
