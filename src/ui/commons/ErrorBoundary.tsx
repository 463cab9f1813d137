import { Component, type ReactNode } from 'react';
import { captureException } from '@/platform/vendors/crashReports';

type Props = {
  readonly children: ReactNode;
  /** Replaces what can't be drawn; without it the place stays empty. */
  readonly fallback?: (retry: () => void) => ReactNode;
  /** The record that is drawn. When it changes, drawing is tried again. */
  readonly record?: unknown;
};

type State = { readonly hasFailed: boolean; readonly record?: unknown };

/** An error while drawing removes only this screen or part, not the whole app. */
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
