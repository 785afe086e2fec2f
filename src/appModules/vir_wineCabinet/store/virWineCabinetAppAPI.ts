import { CabinetBaseUrls } from '@/appModules/cabinetShared/CabinetBaseUrls';
import { createCabinetClient } from '@/appModules/cabinetShared/store/createCabinetClient';
import type { Id } from '@/store/api/params';
import type * as Records from './records';

export interface UserParams {
  userName: string;
  userId: Id;
}

export interface NewCabinetParams extends UserParams {
  name: string;
  layerCount: number;
}

export interface CabinetParams {
  virCabinetId: Id;
}

interface WineUpdate extends Pick<Records.VirCabinetWineItem, 'year' | 'pictureUrl'> {
  virWineIdList: Id[];
}

export interface RecognisedWineParams extends WineUpdate {
  wineId?: Id | null;
}

export interface CustomWineParams extends WineUpdate {
  name: string;
  price: string;
}

const { PRODUCTION, DEVELOPMENT, TEST } = CabinetBaseUrls;
const VirCabinetBaseUrls = { PRODUCTION, DEVELOPMENT, TEST };

// Only the production server recognises labels.
const { current, get, postForm, postMultipart } = createCabinetClient(VirCabinetBaseUrls.PRODUCTION, {
  sendsEmptyHeaders: true,
});

/** The client would send null as the text "null". */
const updateFields = ({ virWineIdList, year, pictureUrl }: WineUpdate) => ({
  virWineIdList,
  year: year ?? '',
  pictureUrl: pictureUrl ?? '',
});

/** The general cabinet's client. Operations pick their fields: callers carry further ones for the store. */
export const virWineCabinetAppAPI = {
  setUserName(userName: string) {
    current.userName = userName;
  },
  setCabinetId(cabinetId: Id) {
    current.cabinetId = cabinetId;
  },

  // ---- Cabinets
  GetVirtualCabinetList: ({ userName, userId }: UserParams) =>
    get<Records.VirCabinetItem[]>('/shopapp/GetVirtualCabinetList', { userName, userId }),
  AddCustomVirCabinet: (params: NewCabinetParams) => postForm<Id>('/shopapp/AddVirtualCabinet', params),
  EditVirtualCabinet: ({ virCabinetId, name }: CabinetParams & { name: string }) =>
    get('/shopapp/EditVirtualCabinet', { virCabinetId, name }),
  DeleteVirtualCabinet: ({ virCabinetId }: CabinetParams) =>
    postForm('/shopapp/DeleteVirtualCabinet', { virCabinetId }),

  // ---- Administrators
  GetVirtualCabinetShareUser: ({ virCabinetId }: CabinetParams) =>
    get<Records.VirCabinetShareUser[]>('/shopapp/GetVirtualCabinetShareUser', { virCabinetId }),
  VirtualCabinetShare: ({ virCabinetId, userName }: CabinetParams & { userName: string }) =>
    get('/shopapp/VirtualCabinetShare', { virCabinetId, userName }),
  VirtualCabinetCancelShare: ({ virCabinetId, uid }: CabinetParams & { uid: Id }) =>
    get('/shopapp/VirtualCabinetCancelShare', { virCabinetId, uid }),

  // ---- Wines
  GetCabinetAllLayersInfoById: (virCabinetId = current.cabinetId) =>
    get<Records.VirCabinetData>('/shopapp/GetVirtualCabinetWineList', { virCabinetId }),
  AddVirtualCabinetWine: (form: FormData) => postMultipart<Id[]>('/shopapp/AddVirtualCabinetWine', form),
  UpdateVirtualCabinetWine: (params: RecognisedWineParams) =>
    postForm<Records.VirCabinetWineItem[]>('/shopapp/UpdateVirtualCabinetWine', {
      ...updateFields(params),
      wineId: params.wineId,
    }),
  UpdateVirtualCabinetCustomWine: (params: CustomWineParams) =>
    postForm('/shopapp/UpdateVirtualCabinetCustomWine', {
      ...updateFields(params),
      name: params.name,
      price: params.price,
    }),
  DelLayerWineInfo: ({ virWineId }: { virWineId: Id }) =>
    postForm('/shopapp/DeleteVirtualCabinetWine', { virWineId }),
  GetWineInfoByProductId: ({ virWineId }: { virWineId?: Id }) =>
    get<Records.VirCabinetProductModel>('/shopapp/GetVirtualCabinetWineDetailInfo', { virWineId }),
  GetSearchWinesByImage: (form: FormData) =>
    postMultipart<Records.VirLabelSearchResult>('/shopapp/GetSearchWinesByImage', form),
};
