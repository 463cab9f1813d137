export type DayPickerProps = {
  /** "1996-04-30"; empty until one is chosen. */
  readonly day: string;
  readonly min: string;
  readonly max: string;
  readonly onChange: (day: string) => void;
};
