import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/vendors/crashReports';

type Props = {
  readonly children: ReactNode;
  /** Stands in the place of what can't be drawn, which is empty otherwise. */
  readonly fallback?: (retry: () => void) => ReactNode;
  /** The record that is drawn. Another one gets a try of its own. */
  readonly record?: unknown;
};

type State = { readonly hasFailed: boolean; readonly record?: unknown };

/** A record that a view can't cope with takes down that view alone. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };
  static getDerivedStateFromProps = ({ record }: Props, state: State) => (record === state.record ? null : { hasFailed: false, record });
  static getDerivedStateFromError = () => ({ hasFailed: true });
  override componentDidCatch = captureException;
  private readonly retry = () => this.setState({ hasFailed: false });

  override render() {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(this.retry) : children;
  }
}
