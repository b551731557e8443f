import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";

interface ContainedProps {
  /** Stands in the place of what failed. Absent: nothing does. */
  fallback?: (retry: () => void) => ReactNode;
  onFailure?: () => void;
  /** What the children are about. With another subject they get another try, as in a recycled cell. */
  subject?: unknown;
}

interface ContainedState {
  hasFailed: boolean;
  subject?: unknown;
}

/** What throws inside takes down nothing outside, and is reported. */
export class Contained extends Component<PropsWithChildren<ContainedProps>, ContainedState> {
  override state: ContainedState = { hasFailed: false, subject: this.props.subject };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ subject }: ContainedProps, state: ContainedState) {
    return subject === state.subject ? null : { hasFailed: false, subject };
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
