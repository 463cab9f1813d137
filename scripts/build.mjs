import { at, buildWeb, bundle, install, run, stop, tool } from './project.mjs';

await install();
await buildWeb();
const phones = ['--platform', 'android', '--platform', 'ios'];
// The phones' programs are usually compiled. As plain JavaScript they also run here, which shows whether they work.
await bundle('the phone programs', [...phones, '--no-bytecode', '--no-minify', '--output-dir', 'dist/phone/plain']);
run([tool('vitest'), 'run', '--config', at('phone', 'vitest.config.mts')]);
if (process.platform === 'linux' && process.arch !== 'x64') {
  stop('The phone bundles are compiled by hermes-compiler, which has no program for Linux on this processor. All before them works.');
}
await bundle('the phone bundles', [...phones, '--output-dir', 'dist/phone/bundles']);
