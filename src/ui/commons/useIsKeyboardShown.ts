import { useKeyboardTop } from './useKeyboardTop';

export const useIsKeyboardShown = () => useKeyboardTop() !== undefined;
