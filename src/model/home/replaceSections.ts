import type { DynamicSectionModel } from '@/model/home/dynamicSection';

/** Each new section takes the place of the first one with its id; one that has none, or an unknown one, is left out. */
export function replaceSections(sections: readonly DynamicSectionModel[], incoming: readonly DynamicSectionModel[]) {
  const replaced = [...sections];
  for (const section of incoming) {
    const place = section.globalId ? replaced.findIndex(({ globalId }) => globalId === section.globalId) : -1;
    if (place >= 0) replaced[place] = section;
  }
  return replaced;
}
