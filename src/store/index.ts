// biome-ignore lint/style/noRestrictedImports: which slices there are is said by area, and only their types matter here.
import type { AllSlices } from '@/app/areas';

/** Views of home read home's slices only: the others come later. */
export type RootState = AllSlices;
