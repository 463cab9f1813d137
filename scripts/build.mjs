import { buildWeb, bundle, install } from './project.mjs';

install();
await buildWeb();
bundle('the phone bundles', ['--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phone']);
