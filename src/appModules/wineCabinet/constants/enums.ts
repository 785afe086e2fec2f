export { RequestState, ResponseCodes } from '@/appModules/cabinetShared/enums';

type ValueOf<T> = T[keyof T];

export const TakingPhotoTypes = { FRONT_LABEL: 'FRONT_LABEL', WHOLE_BOTTLE: 'WHOLE_BOTTLE' } as const;
export type TakingPhotoTypes = ValueOf<typeof TakingPhotoTypes>;

/** Whether the bottle to be photographed has been taken out of the cabinet. */
export const DiscernPollingState = { NO_DATA: 0, TAKED: 1, TAKING_WRONG: 2, NO_TIMESTAMP: 3 } as const;
export type DiscernPollingState = ValueOf<typeof DiscernPollingState>;

/** How a wine is taken in: by the code on a cabinet's screen, by a smart label, or by a photo alone. */
export const BindType = { QRCODE: 1, BARCODE: 2, TAKEPHOTO: 3 } as const;
export type BindType = ValueOf<typeof BindType>;

/** The kinds of cabinet. `LB360` has no screen; `VirCabinet` is a general cabinet. */
export const DeviceModel = { LB360: 'LB360', VirCabinet: 'VirCabinet', WithScreen: 'WithScreen' } as const;
export type DeviceModel = ValueOf<typeof DeviceModel>;

export const CabinetState = { ONLINE: 'online', OFFLINE: 'offline' } as const;
export type CabinetState = ValueOf<typeof CabinetState>;

export const SortModes = { ASC: 'asc', DESC: 'desc' } as const;
export type SortModes = ValueOf<typeof SortModes>;

export const FavouriteFlagOperation = { ADD: 1, DELETE: 2 } as const;
export type FavouriteFlagOperation = ValueOf<typeof FavouriteFlagOperation>;

export const AccessRecordType = { ALL: 0, STORED: 1, TAKEN: 2 } as const;
export type AccessRecordType = ValueOf<typeof AccessRecordType>;
