import type { ServiceAvailability } from '@/model/app/appState';
import type { SearchSuggestions, ServerConfigs } from '@/model/app/serverConfigs';
import { atPlace, type Coordinates } from '@/model/coordinates';
import { API } from '@/services/API';
import { path } from '@/services/path';

const forAnyone = { tokenless: true };

/** What steers the app at a place, for whoever asks. */
class ConfigService extends API {
  getConfigs = (position?: Coordinates) => this.get<ServerConfigs>(path`configs/user`, atPlace(position), forAnyone);
  getSearchSuggestions = (position?: Coordinates) => this.get<SearchSuggestions>(path`configs/suggestion-keywords`, atPlace(position), forAnyone);
  getServiceAvailability = (position?: Coordinates) => this.get<ServiceAvailability>(path`service-availability`, atPlace(position), forAnyone);
}

export const configService = new ConfigService();
