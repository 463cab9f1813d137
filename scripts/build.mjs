import { buildWeb, install, run, tool } from './project.mjs';

install();
buildWeb();
run(tool('expo'), ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', 'dist/phone']);
