import { buildWeb, bundle, install } from './project.mjs';

await install();
await buildWeb();
bundle('the phone bundles', ['--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phone']);
