import { buildSettings } from '../../app.config';

export const build = { ...buildSettings };
