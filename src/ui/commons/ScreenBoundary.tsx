import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { dropLoaded } from '@/store/dropLoaded';
import { useDispatch } from '@/store/hooks';
import { BrokenScreen } from './BrokenScreen';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  readonly children: ReactNode;
  /** The screen's own bar stays above it. */
  readonly isBody?: boolean;
};

/** Shows "try again" when a screen can't be drawn. That removes the loaded records and asks for them again. */
export function ScreenBoundary({ children, isBody = false }: Props) {
  const dispatch = useDispatch();
  const { name, params = {} } = useRoute();
  const ids = Object.entries(params).flatMap(([key, value]) => (key.endsWith('Id') && typeof value === 'string' && value !== '' ? value : []));
  return (
    <ErrorBoundary
      fallback={(retry) => (
        <BrokenScreen
          hasBar={!isBody}
          onRetry={() => {
            dispatch(dropLoaded({ name, ids }));
            retry();
          }}
        />
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
