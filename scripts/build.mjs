import { at, buildWeb, bundle, install, run, tool } from './project.mjs';

await install();
await buildWeb();
const phones = ['--platform', 'android', '--platform', 'ios'];
// Phones get their program translated ahead. As plain code it runs here as well, and shows whether it would on them.
await bundle('the phone programs', [...phones, '--no-bytecode', '--no-minify', '--output-dir', 'dist/phone/plain']);
run(tool('vitest'), ['run', '--config', at('phone', 'vitest.config.mts')]);
await bundle('the phone bundles', [...phones, '--output-dir', 'dist/phone/bundles']);
