import type { ServiceAvailability } from '@/model/app/appState';
import type { SearchSuggestions, ServerConfigs } from '@/model/app/serverConfigs';
import { atPlace, type Coordinates } from '@/model/coordinates';
import { API } from '@/services/API';
import { path } from '@/services/path';
import { unreadable } from '@/services/unreadable';
import { withFields } from '@/services/withFields';

const withoutToken = { tokenless: true };

/** Each group of settings can be missing, but not all: the app would forget how the customer wants to pay. */
function asConfigs(answer: ServerConfigs | null): ServerConfigs {
  if (answer && Object.values(answer).some((group) => typeof group === 'object')) return answer;
  throw unreadable(answer, 'settings');
}

/** Settings for a place, the same for all customers. */
class ConfigService extends API {
  getConfigs = (position?: Coordinates) => this.get<ServerConfigs>(path`configs/user`, atPlace(position), withoutToken).then(asConfigs);
  getSearchSuggestions = (position?: Coordinates) => this.get<SearchSuggestions>(path`configs/suggestion-keywords`, atPlace(position), withoutToken);
  getServiceAvailability = (position?: Coordinates) =>
    this.get<ServiceAvailability>(path`service-availability`, atPlace(position), withoutToken).then(withFields('availability'));
}

export const configService = new ConfigService();
