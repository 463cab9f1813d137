import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/crashReports';
import { BrokenScreen } from './BrokenScreen';

type Props = { readonly children: ReactNode };

/** A record that a screen can't cope with takes down that screen alone. */
export class ErrorBoundary extends Component<Props, { readonly hasFailed: boolean }> {
  override state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch = captureException;

  override render() {
    return this.state.hasFailed ? <BrokenScreen onRetry={() => this.setState({ hasFailed: false })} /> : this.props.children;
  }
}
