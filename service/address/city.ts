import { fold } from '../../src/utils/text';
import { landmarks, streets, wards } from '../seed/city';
import { getDistance, type Place } from './distance';
import { findPoint, getLength, type Line, project, readLine, readPlace, toPlace, toPoint } from './polyline';

export type Language = 'vi' | 'en';

/** A named place: a sight, a street or a house. */
type Spot = { readonly id: string; readonly name: string; readonly place: Place };

const lines = streets.map(({ name, line }) => ({ id: fold(name).replaceAll(' ', '-'), name, line: readLine(line).map(toPoint) }));
const centres = wards.map((ward) => ({ ...ward, place: readPlace(ward.centre) }));
const sights = landmarks.map((landmark) => ({ ...landmark, place: readPlace(landmark.position) }));

/** The area of a place: its ward, district and city. */
export function describeArea(place: Place, language: Language) {
  const { name, district } = findNearest(centres, place);
  const isVietnamese = language === 'vi';
  const ward = isVietnamese ? `Phường ${name}` : /^\d/.test(name) ? `Ward ${name}` : `${name} Ward`;
  const city = isVietnamese ? 'Hồ Chí Minh' : 'Ho Chi Minh City';
  return {
    ward,
    district: district[language],
    city,
    country: isVietnamese ? 'Việt Nam' : 'Vietnam',
    text: `${ward}, ${district[language]}, ${city}`,
  };
}

const SIGHT_REACH_IN_KM = 0.04;
const HOUSE_REACH_IN_METRES = 1500;

/** The named places at a position, best first; none outside the city. */
export function findSpotsAt(place: Place, language: Language): readonly Spot[] {
  const sight = findNearest(sights, place);
  const [nearest] = lines.map((street) => ({ street, ...project(street.line, toPoint(place)) })).sort((one, other) => one.distance - other.distance);
  if (!nearest || nearest.distance > HOUSE_REACH_IN_METRES) return [];
  const house = toHouse(nearest.street, Math.round(nearest.along / HOUSE_WIDTH) * 2 + (nearest.isLeft ? 1 : 2));
  return getDistance(sight.place, place) < SIGHT_REACH_IN_KM ? [toSight(sight, language), house] : [house];
}

export function findSpot(id: string, language: Language) {
  const sight = sights.find((one) => one.id === id);
  const [streetId, number] = id.split('.');
  const street = lines.find((one) => one.id === streetId);
  return sight ? toSight(sight, language) : street && toHouse(street, number === undefined ? undefined : Number(number));
}

/** People add these to any address, so they are ignored. */
const usualWords = 'đường street st. số P. Q. TP. HCM';

/** Places whose names or areas contain all words of the keyword. A number at the beginning is a house number. */
export function searchSpots(keyword: string, language: Language): readonly Spot[] {
  const [, number, name = ''] = /^(?:so\s+)?(?:(\d+)\S*\s+)?(.*)$/.exec(fold(keyword).trim()) ?? [];
  const words = toWords(name);
  const holds = (text: string, place: Place) => {
    const held = toWords(`${text} ${usualWords} ${describeArea(place, 'vi').text} ${describeArea(place, 'en').text}`);
    return words.every((word) => held.some((one) => one.startsWith(word)));
  };
  return [
    ...sights.filter(({ vi, en, place }) => !number && holds(`${vi} ${en}`, place)).map((sight) => toSight(sight, language)),
    ...lines.map((street) => toHouse(street, number ? Number(number) : undefined)).filter((house) => holds(house.name, house.place)),
  ];
}

const toWords = (text: string) =>
  fold(text)
    .split(/[\s,.]+/)
    .filter(Boolean);
const toSight = (sight: (typeof sights)[number], language: Language): Spot => ({ id: sight.id, name: sight[language], place: sight.place });

/** Houses are eight metres wide and stand back from the street: odd numbers on the left, even ones on the right. */
const HOUSE_WIDTH = 8;
const FRONT_YARD = 9;

/** A house in a street; without a number, the middle of the street. */
function toHouse({ id, name, line }: { readonly id: string; readonly name: string; readonly line: Line }, number?: number): Spot {
  if (number === undefined) return { id, name, place: toPlace(findPoint(line, getLength(line) / 2, 0)) };
  const along = Math.floor((number - 1) / 2) * HOUSE_WIDTH;
  return { id: `${id}.${number}`, name: `${number} ${name}`, place: toPlace(findPoint(line, along, number % 2 === 1 ? FRONT_YARD : -FRONT_YARD)) };
}

const findNearest = <Held extends { readonly place: Place }>(all: readonly Held[], place: Place) =>
  all.reduce((best, one) => (getDistance(one.place, place) < getDistance(best.place, place) ? one : best));
