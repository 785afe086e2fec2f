import type { AddressModel } from '@/store/address/records';
import type { DeliveryPosition } from '@/store/fastDelivery/records';
import { ExtraUtil, type Position } from '@/utils/ExtraUtil';

/** Undefined for an address without coordinates. */
export const positionOf = ({ StreetAddress, Lat, Lng }: AddressModel): DeliveryPosition | undefined => {
  if (!Lat && !Lng) return undefined;
  // An address picked on a map reads "district-place-door"; the place is enough.
  const parts = (StreetAddress ?? '').split('-');
  return {
    address: (parts.length >= 3 ? parts.slice(1, -1) : parts).join('-'),
    latitude: Number(Lat),
    longitude: Number(Lng),
    province: '',
    city: '',
    district: '',
    streetName: '',
    streetNumber: '',
  };
};

/** Nearest first. Addresses without coordinates count as within range and come last there. */
export const byDistance = (
  addresses: AddressModel[],
  from: Position,
  maxMetres = Number.POSITIVE_INFINITY,
) => {
  const measured = addresses
    .flatMap(address => {
      const position = positionOf(address);
      return position ? { address, distance: ExtraUtil.getLocationDistance(from, position) } : [];
    })
    .sort((a, b) => a.distance - b.distance);
  const beyond = measured.filter(({ distance }) => distance > maxMetres).map(({ address }) => address);
  const sorted = new Set([...measured.map(({ address }) => address), ...addresses]);
  return { within: [...sorted].filter(address => !beyond.includes(address)), beyond };
};
