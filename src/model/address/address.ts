/** How the current delivery address was chosen. */
export const AddressEventType = {
  unknown: 'unknown',
  default: 'default',
  last: 'last',
  currentLocation: 'currentLocation',
  user: 'user',
  recent: 'recent',
  search: 'search',
} as const;
export type AddressEventType = (typeof AddressEventType)[keyof typeof AddressEventType];

export const AddressType = { home: 'home', work: 'work', etc: 'etc' } as const;
export type AddressType = (typeof AddressType)[keyof typeof AddressType];

/** An address as the app holds and shows it. */
export type SectionAddress = {
  readonly id?: string;
  readonly addressType?: AddressType;
  readonly title?: string;
  readonly feature?: string;
  readonly address?: string;
  readonly addressDetail?: string;
  readonly remark?: string;
  readonly lat?: number;
  readonly lng?: number;
};
