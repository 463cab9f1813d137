import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/vendors/crashReports';
import { BrokenScreen } from './BrokenScreen';

type Props = {
  readonly children: ReactNode;
  /** In place of the words that offer another try: nothing, for one of many parts. */
  readonly fallback?: ReactNode;
};

/** A record that a screen can't cope with takes down that screen alone, or that part of it. */
export class ErrorBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch = captureException;

  override render() {
    const { children, fallback = <BrokenScreen onRetry={() => this.setState({ hasFailed: false })} /> } = this.props;
    return this.state.hasFailed ? fallback : children;
  }
}
