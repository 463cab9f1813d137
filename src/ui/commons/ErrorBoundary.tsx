import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/vendors/crashReports';
import { BrokenScreen } from './BrokenScreen';

type Props = {
  readonly children: ReactNode;
  /** Replaces the message with "try again"; null hides a broken part. */
  readonly fallback?: ReactNode;
};

/** An error while drawing removes only this screen or part, not the whole app. */
export class ErrorBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch = captureException;

  override render() {
    const { children, fallback = <BrokenScreen onRetry={() => this.setState({ hasFailed: false })} /> } = this.props;
    return this.state.hasFailed ? fallback : children;
  }
}
