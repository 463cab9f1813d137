import { afterEach, beforeAll, beforeEach, vi } from 'vitest';
import { resetService } from '../../service/desk';
import { restorePhone } from './restorePhone';

// Test files share loaded modules: none may find the settings that another has made at the service.
beforeAll(resetService);
beforeEach(restorePhone);
afterEach(() => void vi.restoreAllMocks());
