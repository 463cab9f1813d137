import { afterEach, beforeEach, vi } from 'vitest';
import { restorePhone } from './restorePhone';

beforeEach(restorePhone);
afterEach(() => void vi.restoreAllMocks());
