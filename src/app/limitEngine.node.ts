// Node.js needs `toSorted` to load this module, and the other two for `fetch`.
import 'node:http';
import { limitToPhones } from '../../phone/engine';

const registry = globalThis.FinalizationRegistry;
const { withResolvers } = globalThis.Promise;
limitToPhones(globalThis);
globalThis.FinalizationRegistry = registry;
if (withResolvers) globalThis.Promise.withResolvers = withResolvers;
