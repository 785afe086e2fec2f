import { CabinetBaseUrls } from '@/appModules/cabinetShared/CabinetBaseUrls';
import { createCabinetClient } from '@/appModules/cabinetShared/store/createCabinetClient';
import { AesUtil } from '@/appModules/cabinetShared/utils/AesUtil';
import type { Id } from '@/store/api/params';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type * as Params from './params';
import type * as Records from './records';

const { current, get, postForm, postJson, postMultipart } = createCabinetClient(CabinetBaseUrls.PRODUCTION);

const withCabinet = (fields?: object) => ({ ...fields, cabinetId: current.cabinetId });

/** A form operation of `/shopapp` that sends the caller's fields. */
const form =
  <Fields extends object, Data = unknown>(name: string) =>
  (fields: Fields) =>
    postForm<Data>(`/shopapp/${name}`, fields);

/** The same with the current cabinet's id added. */
const cabinetForm =
  <Fields extends object, Data = unknown>(name: string) =>
  (fields: Fields) =>
    postForm<Data>(`/shopapp/${name}`, withCabinet(fields));

const multipart =
  <Data = unknown>(name: string) =>
  (body: FormData) =>
    postMultipart<Data>(`/shopapp/${name}`, body);

type WinePage = Records.CountedPage<Records.CabinetWineItem>;
type SearchPage = Records.CountedPage<Records.SearchedWine>;

/** The smart cabinets' client. The paths are spelt as the server expects them. */
export const wineCabinetAppAPI = {
  setUserName(userName: string) {
    current.userName = userName;
  },
  setCabinetId(cabinetId: Id) {
    current.cabinetId = cabinetId;
  },

  // ---- Cabinets
  UpdateAllCabientPositionStateForUser: ({ userName }: Params.CabinetUser) =>
    postForm('/shopapp/UpdateAllCabientPositionStateForUser', { userName, dataType: 'WineCabinetState' }),
  UserBindingCabinet: form<Params.BindCabinetParams, Records.BoundCabinet>('UserBindingCabinet'),
  UserBindingCabinetNoScreen: form<Params.BindCabinetParams, Records.BoundCabinet>(
    'UserBindingCabinetNoScreen',
  ),
  GetAllCabinetsAndNoticesByShopUserName: form<Params.CabinetUser, Records.CabinetListResult>(
    'GetAllCabinetsAndNoticesByShopUserName',
  ),
  GetAdvertsInCabinetListByShopUserName: form<Params.CabinetUser, AdvertItem[]>('GetAdvertListByUserName'),
  UpdateCabinetBangDingUserNoticeState: ({ ids }: { ids: Id[] }) =>
    postJson('/shopapp/UpdateCabinetBangDingUserNoticeState', ids),
  UnbindCabinet: (params: Params.UnbindCabinetParams) =>
    postForm('/shopapp/RemoveBingdingCabinet', params, {
      CurrUserHeaderKey: AesUtil.getCabinetAuthToken(current.userName, params.cabinetId),
    }),
  UpdateCabientSort: (CabinetList: Records.CabinetItem[]) =>
    postJson('/shopapp/UpdateCabientSort', { CabinetList }),
  GetCabinetWineStatisticsList: (cabientIds: string, pageIndex: number) =>
    postForm<Records.CabinetWineStatisticsItem[]>('/shopapp/GetBindCabinetFilterList', {
      cabientIds,
      pageIndex,
      pageSize: 10,
    }),
  GetCabinetQuantityTopFourWinesPicture: (codes: string[]) =>
    postJson<Records.CabinetPictures[]>('/shopapp/GetCabinetQuantityTopFourWinesPicture', codes),

  // ---- Wines
  GetNewAllProductsInCabinetById: cabinetForm<Params.WinePageParams, WinePage>(
    'GetNewAllProductsInCabinetById',
  ),
  GetAllLayerProductsInCabinetById: () =>
    get<Records.CabinetLayersResult>('/shopapp/GetPositionWineByCabinet', withCabinet({ pageIndex: 1 })),
  GetCabinetAppIndexCount: cabinetForm<Params.FilterParams, number>('GetCabinetAppIndexCount'),
  GetNewCabinetAppIndexFilterItem: cabinetForm<Params.FilterParams, Records.FilterItems>(
    'GetNewCabinetAppIndexFilterItem',
  ),
  GetCabinetAppIndexProductsBySearch: cabinetForm<Params.KeywordSearchParams, SearchPage>(
    'GetCabinetAppIndexProductsBySearch',
  ),
  SearchWinesByKeyWord: ({ keyWord, userName, pageIndex, pageSize }: Params.KeywordSearchParams) =>
    postForm<SearchPage>('/shopapp/SearchWinesByKeyWord', { keyWord, userName, pageIndex, pageSize }),
  GetWineInfoByProductId: cabinetForm<{ productId: Id }, Records.CabinetProductModel>(
    'GetWineInfoByProductId',
  ),

  // ---- The choose-wine list
  GetProductPositionsInCabinet: cabinetForm<{ productId: Id }, Records.WinePosition[]>(
    'GetProductPositionsInCabinet',
  ),
  GetChooseWineDetailList: () =>
    postForm<Records.ChooseWineList>('/shopapp/GetChooseWineDetailList', withCabinet()),
  GetHistoryChooseLists: cabinetForm<{ pageIndex: number }, Records.CountedPage<Records.ChooseWineRecord>>(
    'GetHistoryChooseLists',
  ),
  GetChooseListDetailById: form<{ chooseId: Id }, Records.ChooseWineItem[]>('GetChooseListDetailById'),
  AddWineToChooseWineList: (fields: { Positions: Records.WinePosition[] }) =>
    postJson<Id[]>('/shopapp/AddWineToChooseWineList', withCabinet(fields)),
  SendChooseWineListToCabinet: (fields: { chooseWineListId: Id; shopUserName: string }) =>
    postForm('/ConnectionSocket/SendChooseWineListToCabinet', withCabinet(fields)),
  DeleteWineFromChooseWineList: cabinetForm<{ ids: string }>('DeleteWineFromChooseWineList'),

  // ---- Favourites and records
  GetCollectionProductsByCabinetId: cabinetForm<
    Params.FavouritesPageParams,
    Records.CountedPage<Records.FavouriteWineRecord>
  >('GetCollectionProductsByCabinetId'),
  GetProductFavoriteFlags: cabinetForm<{ productId: Id }, Records.FavouriteFlag[]>('GetProductFavoriteFlags'),
  AddProductToFavourite: cabinetForm<Params.FavouriteParams>('AddProductToFavourite'),
  UpdateFavouriteFlags: cabinetForm<Params.FavouriteFlagChange>('UpdateFavouriteFlags'),
  GetFavouriteFlagsByCabineId: () =>
    postForm<Records.FavouriteFlag[]>('/shopapp/GetFavouriteFlagsByCabineId', withCabinet()),
  GetCollectionFilterItem: cabinetForm<{ favoFlags: string }, Records.FavouriteTagFilter>(
    'GetCollectionFilterItem',
  ),
  GetAccessLogsByCabinetAndDate: (params: Params.AccessLogParams) =>
    postForm<Records.AccessLogPage>('/Calendar/GetAccessLogsByCabinetAndDate', withCabinet(params)),
  UpdateAccessLog: cabinetForm<Params.AccessLogNote>('UpdateAccessLog'),

  // ---- Intake
  GetSearchWinesByImage: multipart<Records.RecognitionResult>('GetSearchWinesByImage'),
  SendSelectedWineToCabinet: form<Params.SelectedWineParams>('SendSelectedWineToCabinet'),
  CommitWineDataToCabinet: multipart('CommitWineDataToCabinet'),
  PollingAccessByQrCode: form<Params.DiscernPollingParams, Records.DiscernPollingResult>(
    'PollingAccessByQrCode',
  ),
  GetWinesByKeyword: form<Params.PageParams & { word: string }, Records.BindCandidateWine[]>(
    'GetProductsPageListBySearchStr',
  ),
  BindWineByRfId: multipart('BindOrAddNewWine'),
  GetHistoryBindRecord: (params: Params.PageParams) =>
    postForm<Records.BindCandidateWine[]>('/shopapp/GetProductBindingHistoryPageListNew', {
      ...params,
      userName: current.userName,
    }),
  GetAllWinesOfSameChateauByWineId: ({
    wineId,
    searchValue,
    pageIndex,
    pageSize,
  }: Params.ChateauWinesParams) =>
    postForm<Records.RecognisedWine[]>('/shopapp/GetAllWinesOfSameChateauByWineId', {
      wineId,
      searchValue,
      pageIndex,
      pageSize,
    }),

  // ---- Settings
  SendCabinetSettingOrder: (dataType: string, value: Id) =>
    postForm(`/shopapp/SendCabinetSettingOrder?dataType=${dataType}&value=${value}`),
  GetCabinetSettingInfo: () => get<Records.CabinetSettings>('/shopapp/GetCabinetSettings'),

  // ---- The cabinet without a screen
  GetCabinetNoScreenData: form<
    Params.NoScreenCabinetParams & { isSendToCabinet: boolean },
    Records.NoScreenCabinetStatus
  >('GetCabinetNoScreenState'),
  EditCabientName: form<Params.NoScreenCabinetParams & { newName: string }>('UpdateCabinetName'),
  SendOrderToCabinetNoScreen: (order: Params.NoScreenOrder) =>
    postForm('/ConnectionSocket/SendUpdateDataOrderToCabinetNoScreen', order),
  AddCustomWineToNoScreenCabinet: form<Params.NoScreenWineIntake>('AddCustomWineToNoScreenCabinet'),
  AddWineToNoScreenCabinet: form<Params.NoScreenWineIntake>('AddWineToNoScreenCabinet'),
  GetNoScreenCabinetWines: (params: Params.NoScreenWinesParams) =>
    postJson<Records.CountedPage<Records.NoScreenCabinetWine>>(
      '/shopapp/GetNoScreenCabinetWines',
      withCabinet(params),
    ),
  UpdateNoScreenCabinetWine: ({
    cabinetCode,
    id,
    name,
    price,
    count,
    year,
    deviceModel,
  }: Params.NoScreenWineChange) =>
    postForm('/shopapp/UpdateNoScreenCabinetWine', {
      cabinetCode,
      id,
      name,
      price,
      count,
      year,
      deviceModel,
    }),
  RemoveNoScreenCabinetWine: ({ cabinetCode, id, deviceModel }: Params.NoScreenWineChange) =>
    postForm('/shopapp/RemoveNoScreenCabinetWine', { cabinetCode, id, deviceModel }),
};
