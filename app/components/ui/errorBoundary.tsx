import {Component, type ErrorInfo, type ReactNode} from 'react';
import {crashReports} from '#/app/platform/crashReports';

interface ErrorBoundaryProps {
  children: ReactNode;
  /** Shown in place of what failed. `again` renders it anew. */
  fallback: (again: () => void) => ReactNode;
  onError?: () => void;
  /** Nothing is left of the app. */
  isFatal?: boolean;
}

/** Reports an error in its content, which then takes down nothing else. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, {hasFailed: boolean}> {
  override state = {hasFailed: false};
  static getDerivedStateFromError = () => ({hasFailed: true});

  override componentDidCatch(error: Error, {componentStack}: ErrorInfo) {
    crashReports.addBreadcrumb({category: 'drawing', message: componentStack ?? undefined});
    crashReports.report(error, this.props.isFatal ? 'fatal' : 'error');
    this.props.onError?.();
  }

  override render() {
    return this.state.hasFailed
      ? this.props.fallback(() => this.setState({hasFailed: false}))
      : this.props.children;
  }
}
