import type { DynamicSectionModel } from '@/model/home/dynamicSection';

/** Replaces the sections with the same ids. New sections without an id, or with an unknown one, are ignored. */
export function replaceSections(sections: readonly DynamicSectionModel[], incoming: readonly DynamicSectionModel[]) {
  const replaced = [...sections];
  for (const section of incoming) {
    const place = section.globalId ? replaced.findIndex(({ globalId }) => globalId === section.globalId) : -1;
    if (place >= 0) replaced[place] = section;
  }
  return replaced;
}
