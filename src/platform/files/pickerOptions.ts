export type PickerOptions = {
  readonly source: 'camera' | 'library';
  readonly kinds?: readonly ('photo' | 'video')[];
};

/** Why no photo or video was picked. */
export const PickerError = {
  NO_CAMERA_PERMISSION: 'E_NO_CAMERA_PERMISSION',
  NO_LIBRARY_PERMISSION: 'E_NO_LIBRARY_PERMISSION',
  CANCELLED: 'E_PICKER_CANCELLED',
} as const;
