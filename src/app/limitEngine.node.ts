// Node.js needs `toSorted` to load this module, and `FinalizationRegistry` for `fetch`.
import 'node:http';
import { limitToPhones } from '../../phone/engine';

const registry = globalThis.FinalizationRegistry;
limitToPhones(globalThis);
globalThis.FinalizationRegistry = registry;
