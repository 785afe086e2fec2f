/**
 * The last step of an intake. Each commit resolves to the page that follows, or rejects with a text. Without either
 * the customer has decided to submit nothing.
 */
import { outcomeOf, readData } from '@/appModules/cabinetShared/store/outcomeOf';
import type { Target } from '@/navigation/types';
import { appendPhoto } from '@/platform/uploadFile';
import { currentStore } from '@/store/currentStore';
import { submitOnce } from '@/store/kit/submitOnce';
import { selectUserName } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { BindType, DeviceModel } from '../../constants/enums';
import { EventNames } from '../../constants/events';
import type { CabinetParams } from '../../params';
import { AddWineActions } from '../../store/addWine/actions';
import type { NoScreenWineIntake } from '../../store/api/params';
import type { BindCandidateWine, CountedPage, NoScreenCabinetWine } from '../../store/api/records';
import { cabinet512Actions } from '../../store/cabinet512/actions';
import { selectCurrentCabinet } from '../../store/selectors';
import { WineDiscernActions } from '../../store/wineDiscern/actions';
import { COMMIT_FAILURE } from '../../utils/cabinetNotices';
import { noScreenYear } from '../../utils/noScreenYear';
import type { IntakeParams } from './intakeParams';

interface CustomWine {
  name: string;
  year: string;
  price: string;
  count: string;
  imageUri: string;
}

export const intakeContext = () => {
  const state = currentStore().getState();
  const cabinet = selectCurrentCabinet(state);
  const { imageLabelUrl, cabinetCiphertext } = state.WineCabinetRootStore.WineDiscernStore;
  return {
    imageLabelUrl,
    cabinetCiphertext,
    userName: selectUserName(state) ?? '',
    cabinetId: String(cabinet?.id ?? ''),
    cabinetCode: cabinet?.code ?? '',
  };
};

const request = <Params>(
  start: (params: Params, onSuccess: () => void, onError: (message: string) => void) => { type: string },
  params: Params,
) => new Promise<void>((resolve, reject) => currentStore().dispatch(start(params, () => resolve(), reject)));

const formOf = async (fields: Record<string, string>, photoUri?: string) => {
  const form = new FormData();
  if (photoUri) await appendPhoto(form, 'formFile', photoUri, 'redwine.jpg');
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  return form;
};

const finishPage = ({ isHomeNavigation }: IntakeParams, title: string, description: string): Target => ({
  routeName: 'DiscernFinish',
  params: { isHomeNavigation, title, description },
});

const boundPage = (wine: CabinetParams['BindFinish']['wine'], isHomeNavigation?: boolean): Target => ({
  routeName: 'BindFinish',
  params: { wine, isHomeNavigation },
});

const labelOf = ({ rfId }: IntakeParams) => {
  if (ExtraUtil.isNullStr(rfId)) throw '抱歉！条形码值没有得到，请联系客服';
  return rfId;
};

/** Opening another cabinet counts as a logout here: only the open one can be read and filled. */
const submitBottles = submitOnce<true>('“我的存酒”', () => {
  const { userName, cabinetId } = intakeContext();
  return `${userName} ${cabinetId}`;
});

/** How many bottles of this wine the open cabinet without a screen holds. */
const countStored = async (name: string, { wineId, year }: Pick<NoScreenWineIntake, 'wineId' | 'year'>) => {
  const params = { isSearch: true, keyWord: name, pageIndex: 1, pageSize: 50 } as const;
  const { listData } = await readData<CountedPage<NoScreenCabinetWine>>((...callbacks) =>
    cabinet512Actions.getCabinetWineListStart(params, ...callbacks),
  );
  return (listData ?? [])
    .filter(
      wine => (wineId ? wine.wineId === wineId : wine.name === name) && noScreenYear(wine.year) === year,
    )
    .reduce((sum, { count }) => sum + Number(count), 0);
};

const storeWithoutScreen = async (
  intake: IntakeParams,
  name: string,
  intakeWine: Omit<NoScreenWineIntake, 'cabinetCode' | 'deviceModel'>,
) => {
  const { cabinetCode, cabinetId } = intakeContext();
  const wine = { ...intakeWine, year: noScreenYear(intakeWine.year) };
  const { result, error } = await submitBottles({
    send: async () => {
      const outcome = await outcomeOf((...callbacks) =>
        WineDiscernActions.submitCustomWineDataStart(
          { cabinetCode, ...wine, deviceModel: DeviceModel.LB360 },
          ...callbacks,
        ),
      );
      return outcome.error === undefined ? { result: true } : outcome;
    },
    read: () => countStored(name, wine),
    find: (before, now) => now >= before + Number(wine.count) || undefined,
    text: `上次提交的${wine.count}瓶“${name}”已经录入`,
  });
  if (error) throw error;
  // Also when the outcome is unknown, as the customer was told to look there.
  if (intakeContext().cabinetId === cabinetId)
    eventBus.emit(EventNames.wc_NoScreenCabient_WineStoreSuccess, { isRefreshing: true });
  return result && finishPage(intake, '资料提交成功', '酒款资料已录入，请将相应酒款存入酒柜。');
};

export const bindLabel = async (intake: IntakeParams, wine: BindCandidateWine, year: string) => {
  const { userName, cabinetId } = intakeContext();
  const form = await formOf({
    rfId: labelOf(intake),
    year,
    wineId: String(wine.wineId),
    userName,
    cabinetId,
  });
  await request(AddWineActions.bindWineByRfIdStart, form);
  return boundPage({ ...wine, year }, intake.isHomeNavigation);
};

export const commitCatalogueWine = async (
  intake: IntakeParams,
  wine: BindCandidateWine,
  year: string,
  count: string,
) => {
  const { imageLabelUrl: imgUrl, cabinetCiphertext: verifyText } = intakeContext();
  const { wineId } = wine;
  switch (intake.bindType) {
    case BindType.BARCODE:
      return bindLabel(intake, wine, year);
    case BindType.QRCODE:
      await request(WineDiscernActions.sendSelectedWineToCabinetStart, {
        wineId,
        imgUrl,
        checkYear: year,
        verifyText,
      });
      return finishPage(intake, '酒款资料智能辅助填充已完成!', '请您返回至酒柜屏幕，继续下一步操作。');
    case BindType.TAKEPHOTO:
      return storeWithoutScreen(intake, wine.name ?? '', { wineId, year, count });
    default:
      throw COMMIT_FAILURE;
  }
};

export const commitCustomWine = async (
  intake: IntakeParams,
  { name, year, price, count, imageUri }: CustomWine,
) => {
  const {
    imageLabelUrl: imgUrl,
    cabinetCiphertext: verifyText,
    userName,
    cabinetId,
    cabinetCode,
  } = intakeContext();
  switch (intake.bindType) {
    case BindType.BARCODE: {
      const fields = { imgUrl, rfId: labelOf(intake), year, productName: name, userName, cabinetId };
      await request(AddWineActions.bindWineByRfIdStart, await formOf(fields, imageUri));
      return boundPage({ name, year, pictureUrl: imageUri });
    }
    case BindType.QRCODE:
      await request(
        WineDiscernActions.submitCustomWineDataStart,
        await formOf({ name, year, imgUrl, verifyText }, imageUri),
      );
      return finishPage(
        intake,
        '资料提交成功',
        '我们会根据您提供的初步信息，在相关酒庄信息中补充及核实，酒款资料完善后将自动更新展示。',
      );
    case BindType.TAKEPHOTO:
      if (!imgUrl || !cabinetCode) throw '抱歉！拍照存酒失败，请联系客服。原因：未得到图片地址';
      // The server has the photo from the recognition.
      return storeWithoutScreen(intake, name, { name, pictureUrl: imgUrl, year, price, count });
    default:
      throw COMMIT_FAILURE;
  }
};
