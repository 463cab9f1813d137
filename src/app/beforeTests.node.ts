import './limitEngine';
import { afterEach, beforeAll, beforeEach, vi } from 'vitest';
import { resetService } from '../../service/desk';
import { restorePhone } from './restorePhone';

// Test files share loaded modules, so the settings that one has made at the service must not stay for the next.
beforeAll(resetService);
beforeEach(restorePhone);
afterEach(() => void vi.restoreAllMocks());
