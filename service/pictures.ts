/** Where the service serves the picture of an emoji: food, scooters, presents, cats. */
export const emoji = (character: string) => {
  const codes = [...character].map((part) => part.codePointAt(0)?.toString(16));
  return `/pictures/${codes.join('-')}.webp`;
};
