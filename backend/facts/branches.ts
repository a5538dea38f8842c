/*
 * Lists twelve sample branches with address, map position, phone and opening hours. A builder
 * turns short positional arguments into full records, deriving id, label and full address, while a
 * few shared schedules supply the hours.
 */
import type { Branch } from '#/lib/records/branch.ts'

/**
 * Shared by reference among the schedules, so a change here moves the hours of nearly every
 * working day.
 */
const office = { start: '08:00', end: '17:00' }
/**
 * The single key "weekday" stands for Monday to Friday together.
 */
const weekdays = { weekday: office }
/**
 * Mixes the collective key with a named day.
 */
const withSaturday = { ...weekdays, saturday: { start: '09:00', end: '13:00' } }
/**
 * Names each day instead of using "weekday", because Thursday and Friday differ from the rest.
 * Days without a key, here Saturday and Sunday, have no hours.
 */
const withLongThursday = {
  monday: office,
  tuesday: office,
  wednesday: office,
  thursday: { start: '08:00', end: '20:00' },
  friday: { start: '08:00', end: '15:00' },
}

/** The branch of a town, with its place on the map. */
const branch = (
  id: number,
  [city, province, zipCode]: [string, string, string],
  address: string,
  [latitude, longitude]: [number, number],
  phone: string | undefined,
  schedule: Branch['schedule'],
): Branch => ({
  id: `b${id}`,
  label: `Halvex ${city}`,
  fullAddress: `${address}, ${city}, ${province} ${zipCode}`,
  address,
  city,
  zipCode,
  phone,
  latitude,
  longitude,
  schedule,
})

/**
 * The first call gives id "b1" and the full address "55 Bloor Street West, Toronto, ON M5S 1M4";
 * the province appears nowhere else in the record. Positions are latitude first, and the compiler
 * can't notice a swap, as both are numbers. Dartmouth has no phone, which covers a branch without
 * one.
 */
export const branches: Branch[] = [
  branch(1, ['Toronto', 'ON', 'M5S 1M4'], '55 Bloor Street West', [43.6692, -79.3887], '416-555-0110', withSaturday),
  branch(2, ['Mississauga', 'ON', 'L5B 3C2'], '33 City Centre Drive', [43.5951, -79.6409], '905-555-0121', weekdays),
  branch(
    3,
    ['Brampton', 'ON', 'L6Y 4T5'],
    '8 Queen Street West',
    [43.6853, -79.7597],
    '905-555-0132',
    withLongThursday,
  ),
  branch(4, ['Hamilton', 'ON', 'L8P 1A1'], '21 King Street West', [43.2563, -79.8699], '905-555-0143', weekdays),
  branch(5, ['Guelph', 'ON', 'N1H 2T1'], '45 Wyndham Street North', [43.5461, -80.2493], '519-555-0154', withSaturday),
  branch(6, ['Ottawa', 'ON', 'K1P 5G4'], '99 Bank Street', [45.4202, -75.6997], '613-555-0165', weekdays),
  branch(
    7,
    ['Montréal', 'QC', 'H3B 2G2'],
    '1000 rue Sherbrooke Ouest',
    [45.5024, -73.5748],
    '514-555-0176',
    withSaturday,
  ),
  branch(8, ['Québec', 'QC', 'G1R 4P3'], '12 rue du Port', [46.8174, -71.2025], '418-555-0187', weekdays),
  branch(9, ['Halifax', 'NS', 'B3J 3R7'], '1801 Hollis Street', [44.6481, -63.5727], '902-555-0198', withLongThursday),
  branch(10, ['Dartmouth', 'NS', 'B2Y 1A1'], '60 Portland Street', [44.6647, -63.5689], undefined, weekdays),
  branch(11, ['Calgary', 'AB', 'T2P 1J9'], '300 5 Avenue South West', [51.0485, -114.0691], '403-555-0119', weekdays),
  branch(
    12,
    ['Vancouver', 'BC', 'V6C 1T2'],
    '555 West Hastings Street',
    [49.2846, -123.1119],
    '604-555-0120',
    withSaturday,
  ),
]
