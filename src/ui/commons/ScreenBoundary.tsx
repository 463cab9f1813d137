import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { dropLoaded } from '@/store/dropLoaded';
import { useDispatch } from '@/store/hooks';
import { BrokenScreen } from './BrokenScreen';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  readonly children: ReactNode;
  /** It stands below the screen's own bar. */
  readonly isBody?: boolean;
};

/** Where a screen can't be drawn the customer may try again: what was loaded for it is dropped, and asked for anew. */
export function ScreenBoundary({ children, isBody = false }: Props) {
  const dispatch = useDispatch();
  const { name, params = {} } = useRoute();
  const drop = () => dispatch(dropLoaded({ name, ids: Object.values(params).filter((value) => typeof value === 'string') }));
  return (
    <ErrorBoundary
      fallback={(retry) => (
        <BrokenScreen
          hasBar={!isBody}
          onRetry={() => {
            drop();
            retry();
          }}
        />
      )}
    >
      {children}
    </ErrorBoundary>
  );
}
