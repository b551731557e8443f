import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";

interface ErrorBoundaryProps {
  /** Rendered instead of the children after an error. */
  fallback?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
  /** When this changes, the children are rendered again after an error. Needed in the recycled cells of a list. */
  resetKey?: unknown;
}

interface ErrorBoundaryState {
  hasFailed: boolean;
  resetKey?: unknown;
}

/** Reports an error that its children throw while rendering, and keeps the rest of the app running. */
export class ErrorBoundary extends Component<PropsWithChildren<ErrorBoundaryProps>, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasFailed: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ resetKey }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    return resetKey === state.resetKey ? null : { hasFailed: false, resetKey };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    trackErrorBase({ error, message: "failed to draw", source: "SOURCE", context: { componentStack } });
    this.props.onFailure?.();
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.fallback?.(() => this.setState({ hasFailed: false })) ?? null;
  }
}
