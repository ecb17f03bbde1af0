import type { AddressField } from '../schema-field';

// Answers as the cards store them.

export const yes = { yesNo: true };
export const no = { yesNo: false };
export const unanswered = { yesNo: null };

export const date = (year: number, month: number, day: number) => ({ date: { day, month, year } });

export const name = (firstName: string, lastName: string, middleName: string | null = null) => ({
  firstName,
  lastName,
  middleName,
});

type StoredAddress = AddressField['empty'];

const noAddress: StoredAddress = {
  addressTypeDropdown: null,
  country: null,
  foreignAddress: null,
  foreignApartment: null,
  foreignCity: null,
  foreignPlaceType: null,
  foreignState: null,
  postalCode: null,
  usAddress: null,
  usApartment: null,
  usCity: null,
  usPlaceType: null,
  usState: null,
  usZip: null,
};

export const usAddress = (
  usAddress: string,
  usCity: string,
  usState: string,
  usZip: string,
  [usPlaceType, usApartment]: [StoredAddress['usPlaceType'], string | null] = ['none', null],
): StoredAddress => ({
  ...noAddress,
  addressTypeDropdown: 'US',
  usAddress,
  usCity,
  usState,
  usZip,
  usPlaceType,
  usApartment,
});

export const foreignAddress = (
  foreignAddress: string,
  foreignCity: string,
  foreignState: string | null,
  postalCode: string | null,
  country: string,
): StoredAddress => ({
  ...noAddress,
  addressTypeDropdown: 'foreign',
  foreignAddress,
  foreignCity,
  foreignState,
  postalCode,
  country,
  foreignPlaceType: 'none',
});
