import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { crashReports } from '#app/phone/crashes/crashReports';

type Props = PropsWithChildren<{ fallback(retry: () => void): ReactNode }>;

/** Reports an error thrown while its children render, and shows the fallback instead. */
export class ErrorBoundary extends Component<Props> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    crashReports.captureException(error);
  }

  render() {
    const { fallback, children } = this.props;
    return this.state.hasFailed ? fallback(() => this.setState({ hasFailed: false })) : children;
  }
}
