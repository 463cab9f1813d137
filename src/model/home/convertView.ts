/*
 * Turns the service's description of a home into the flat list of sections that the app shows.
 * `convertApiV3` sends the components that hold something through `transformHomeDynamicSection`,
 * which builds the header first, because a flash sale in it can hide the section, and then the
 * items. One component can give no section, one or several, so the results are flattened.
 * `convertLoadMoreApiV3` continues a list at the end of the home and shares `toMerchantRow` with
 * the vertical list.
 */
import type { DynamicHomePage, DynamicSectionHeader, DynamicSectionItem, DynamicSectionModel, SectionAppearance } from '@/model/home/dynamicSection';
import { type FlashSaleData, isFlashSaleValid } from '@/model/home/flashSale';
import { convertFavoriteMerchantData, convertItem, convertLegacyMerchantItemData, convertReorderItemData, getItem } from '@/model/home/sectionItems';
import { transformEvents } from '@/model/home/serverEvents';
import {
  type HomeApiV3Response,
  type HomePageResponse,
  type ServerComponent,
  type ServerDocument,
  type ServerHeader,
  ServerItemType,
  type ServerPage,
  type ServerStyle,
} from '@/model/home/serverView';
import { convertEach } from '@/utils/convertEach';

/**
 * Keys are the service's names. A name that isn't here gives an undefined appearance, and the
 * section is still converted like one that isn't a vertical list.
 */
const appearances: Readonly<Record<string, SectionAppearance>> = {
  Grid: 'grid',
  Carousel: 'carousel',
  'Horizontal List': 'horizontal-list',
  'Vertical List': 'vertical-list',
  Block: 'block',
};

const sectionStyle = { marginVertical: 5, borderTopWidth: 0, backgroundColor: 'ColorPalette.WHITE' };
const listHeadStyle = { marginTop: 5, borderTopWidth: 0, backgroundColor: 'ColorPalette.WHITE' };
const rowStyle = { marginTop: 1, backgroundColor: 'ColorPalette.WHITE' };
const furtherRowStyle = { ...rowStyle, paddingHorizontal: 10, paddingVertical: 10 };

/** Merges nested styles key by key; the later one wins. */
function mergeStyles(base: ServerStyle, style: ServerStyle = {}): ServerStyle {
  // Works on a copy, because the base styles are constants that many sections share.
  const merged: Record<string, ServerStyle[string]> = { ...base };
  for (const [key, value] of Object.entries(style)) {
    // A null leaves the base value as it is. It has to be skipped before the test below, since
    // `typeof null` is 'object' too.
    if (value === null) continue;
    const known = merged[key];
    // Two objects are merged in turn; otherwise the new value replaces the old one. A base of
    // `marginTop: 1` with a style of `marginTop: 4` gives 4 and keeps the base's background.
    merged[key] = typeof known === 'object' && typeof value === 'object' ? mergeStyles(known, value) : value;
  }
  return merged;
}

/** A list without further pages counts as one page. */
const toPaging = ({ page = 1, pages = 1, total = 0 }: ServerPage = {}) => ({ page: Number(page), pages: Number(pages), total });

/** The service sends null for an item that is no longer offered. */
const getDocuments = ({ docs = [] }: ServerPage = {}) => docs.filter((document) => document !== null);

type Report = (error: Error) => void;

/** Converts the first page of a home. Its last section says where further pages are. A section that fails is reported and left out. */
export function convertApiV3(answer: HomeApiV3Response, report: Report, now = new Date()): DynamicHomePage {
  const { components = [], header, config } = answer;
  // Taken before empty components are dropped. If the last component holds nothing, there is no
  // link, even if a list before it could load more.
  const last = components.at(-1);
  // A link needs the flag, a total above zero and an address. Without a link `toPaging` gets no
  // page, and the home counts as page 1 of 1.
  const link = last?.metadata?.canLoadMore && last.dataBody?.total && last.dataUrl ? { url: last.dataUrl, method: last.dataMethod } : undefined;
  return {
    ...toPaging(link && last?.dataBody),
    link,
    search: header?.search,
    docs: convertEach(
      components,
      ({ isHidden, ...component }) => (component.dataBody?.total ? transformHomeDynamicSection(component, now) : []),
      report,
    ).flat(),
    events: transformEvents(answer),
    config,
  };
}

/** Converts a further page of the list at the end of a home. */
export const convertLoadMoreApiV3 = ({ dataBody }: HomePageResponse, report: Report): DynamicHomePage => ({
  ...toPaging(dataBody),
  docs: convertEach(
    getDocuments(dataBody),
    (document, index) => ({
      appearance: 'block',
      style: mergeStyles(furtherRowStyle, document.style?.styleSheet),
      items: [toMerchantRow(document, index)],
    }),
    report,
  ),
});

/**
 * Makes a merchant row whatever the item's own type says, for entries of a vertical list and of
 * further pages alike.
 */
const toMerchantRow = (document: ServerDocument, index: number): DynamicSectionItem => ({
  itemType: 'merchant',
  data: convertLegacyMerchantItemData(getItem(document), index),
});

/** Converts a section of the service. Usually it stays one section; a vertical list becomes a headline and a section for each entry. */
export function transformHomeDynamicSection(component: ServerComponent, now = new Date()): readonly DynamicSectionModel[] {
  const { display = {} } = component;
  const docs = getDocuments(component.dataBody);
  const header = toHeader(component);
  // Besides a sale whose slots have passed, this covers one that hasn't started yet and one
  // without an end date. `now` is a parameter so that a whole answer is judged at the same moment.
  const isOver = header?.appearance === 'flash-sale' && !isFlashSaleValid(header.componentProps.data, now);
  // A hidden section stays in the result, so its place in the list is kept.
  const isHidden = component.isHidden === true || isOver;
  const appearance = appearances[display.type ?? ''];

  // A list with two entries becomes three sections: the headline, then two blocks, all with the
  // same `isHidden`. They carry no `globalId`, so `replaceSections` can't find them.
  if (appearance === 'vertical-list') {
    return [
      { isHidden, appearance, header, style: mergeStyles(listHeadStyle, display.style?.styleSheet) },
      ...docs.map(
        (document, index): DynamicSectionModel => ({
          isHidden,
          appearance: 'block',
          style: mergeStyles(rowStyle, document.style?.itemStyleSheet),
          contentStyle: document.style?.itemContentStyleSheet,
          items: [toMerchantRow(document, index)],
        }),
      ),
    ];
  }

  const items = toItems(docs, display.itemType);
  // Null means a section of known merchants without merchants, which goes together with its
  // header. For other item types an empty list of items still makes a section.
  if (!items) return [];
  // The defaults below use `??`, so an explicit false from the service, such as for `autoPlay` or
  // `loop`, is kept. `noScaleLastItem` is true if `fillRemainSpace` is sent as false, but not if
  // it is left out.
  const { style = {}, carousel = {} } = display;
  return [
    {
      globalId: component.globalId,
      appearance,
      isHidden,
      numberOfRows: style.rows,
      numberOfColumns: style.columns,
      horizonFirst: style.horizontalDirection,
      tTB: style.topToBottom,
      lTR: style.leftToRight,
      backgroundType: style.backgroundType ?? (appearance === 'grid' ? 'card' : undefined),
      noScaleLastItem: style.fillRemainSpace !== undefined && !style.fillRemainSpace,
      noItemSpacing: style.noItemSpacing ?? false,
      header,
      autoplay: carousel.autoPlay ?? true,
      autoplayInterval: carousel.autoPlayInterval ?? 3000,
      loop: carousel.loop ?? true,
      itemWidth: carousel.itemWidth ?? 0.9,
      style: mergeStyles(sectionStyle, style.styleSheet),
      items,
    },
  ];
}

/** The merchants of earlier orders become one item, or none if there are no merchants. */
function toItems(docs: readonly ServerDocument[], itemType?: string): readonly DynamicSectionItem[] | null {
  if (itemType === ServerItemType.REORDER_MERCHANTS)
    return docs.length > 0 ? [{ itemType: 'reorder-merchants', data: convertReorderItemData(docs) }] : null;
  if (itemType === ServerItemType.FAVORITE_MERCHANTS)
    return docs.length > 0 ? [{ itemType: 'favorite-merchants', data: convertFavoriteMerchantData(docs) }] : null;
  // `map` also passes the index, which is harmless as long as both functions take a single
  // parameter.
  return docs.map(getItem).map(convertItem);
}

/**
 * Returns null for a missing header and for a type other than the two known ones. 'Normal' becomes
 * a text header, 'Countdown' a flash sale.
 */
function toHeader(component: ServerComponent): DynamicSectionHeader | null {
  const { header, title, description, iconUrl, dataBody } = component;
  if (header?.type !== 'Normal' && header?.type !== 'Countdown') return null;
  const { viewMoreUrl, navigationData = {} } = dataBody?.metadata ?? {};
  const componentProps = {
    title,
    subtitle: description,
    isSpecificLayout: navigationData.specificLayout ?? false,
    isMerchantList: navigationData.isMerchantList ?? false,
    showRecommendedMerchants: navigationData.showRecommendMerchants ?? false,
    style: header.headerStyleSheet,
    titleStyle: header.headerTitleStyleSheet,
    subTitleStyle: header.headerDescriptionStyleSheet,
    leftImageStyle: header.headerLeftImageStyleSheet,
    leftImageUrl: iconUrl,
    rightImageUrl: header.rightImageUrl,
    link: viewMoreUrl,
    events: transformEvents(header),
  };
  // The icon on the right depends on the link alone; without an address, or with an empty one, it
  // is hidden.
  const rightIconHidden = !viewMoreUrl;
  if (header.type === 'Normal') {
    return { appearance: 'text', rightIconHidden, componentProps: { ...componentProps, rightImageStyle: header.headerRightImageStyleSheet } };
  }
  const data = toFlashSale(component, header);
  // The image of a countdown header goes before the section's icon. It must come after the spread
  // below, or `iconUrl` would win.
  const leftImageUrl = header.leftImageUrl ?? iconUrl;
  return { appearance: 'flash-sale', rightIconHidden, componentProps: { ...componentProps, leftImageUrl, isAvailable: data.isInPromoTime, data } };
}

/**
 * Collects the sale from two places: the header has the slots and dates, the section the texts and
 * the address that reloads it. `satisfies` keeps `isInPromoTime` a plain boolean, which
 * `isAvailable` needs; as `FlashSaleData` it could be undefined.
 */
function toFlashSale(
  { description, dataUrl, dataMethod, dataBody }: ServerComponent,
  { id, name, link, isInCountdownTime, timeSlots }: ServerHeader,
) {
  return {
    id,
    name,
    link,
    description,
    longDescription: dataBody?.metadata?.navigationData?.description,
    metadata: { promoTagUrl: dataBody?.metadata?.promoBadgeUrl, time: timeSlots?.times, reloadLink: dataUrl, reloadMethod: dataMethod },
    isInPromoTime: isInCountdownTime ?? false,
    startedAt: timeSlots?.startDate,
    expiredAt: timeSlots?.endDate,
  } satisfies FlashSaleData;
}
