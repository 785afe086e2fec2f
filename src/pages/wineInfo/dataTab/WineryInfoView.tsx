import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { selectUserName, useAppSelector } from '@/store/selectors';
import { wineryWinesActions } from '@/store/wineInfo/actions';
import type { WineryRecord, WineryWineRecord } from '@/store/wineInfo/records';
import { Article, Chips, TitledRowList } from './parts';
import { type WineryWineLinks, WineryWineList } from './WineryWineList';
import { getWineryInfoDataList, getWineryPSDataList } from './wineryRows';

export const WineryInfoView = ({ winery, ...links }: WineryWineLinks & { winery: WineryRecord }) => {
  const wines = useWineryWines(winery.Fid);
  const [shown, setShown] = useState(0);
  const subPages = [
    { label: '简介' },
    { label: '资料', view: <TitledRowList data={getWineryInfoDataList(winery)} /> },
    { label: '酒庄酒款', view: <WineryWineList data={wines} {...links} /> },
    { label: '扩展信息', view: <TitledRowList data={getWineryPSDataList(winery)} /> },
  ];
  return (
    <Article
      article={winery}
      alwaysCover
      chips={<Chips labels={subPages.map(({ label }) => label)} selected={shown} onSelect={setShown} />}
    >
      {subPages[shown]!.view}
    </Article>
  );
};

const useWineryWines = (wineryId?: string) => {
  const dispatch = useDispatch();
  const userName = useAppSelector(selectUserName) ?? '';
  const [wines, setWines] = useState<WineryWineRecord[]>([]);
  const load = useEffectEvent((id: string) =>
    dispatch(
      wineryWinesActions.getWineryWinesActionStartCreate({
        userName,
        id,
        callBack: ({ rows }) => setWines(rows ?? []),
      }),
    ),
  );
  useEffect(() => {
    if (wineryId) load(wineryId);
  }, [wineryId]);
  return wines;
};
