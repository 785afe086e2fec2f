import type { WineryRecord } from '@/store/wineInfo/records';

export interface TitledRow {
  title: string;
  content: string;
}

const rowsOf =
  (titles: { [Field in keyof WineryRecord]: string }) =>
  (winery: WineryRecord): TitledRow[] =>
    Object.entries(titles).flatMap(([field, title]) => {
      const content = winery[field as keyof WineryRecord];
      return content ? [{ title, content }] : [];
    });

export const getWineryInfoDataList = rowsOf({
  Owner: '酒庄拥有者',
  Grade: '酒庄等级',
  YearlyCapacity: '年产量',
  RedGrapeArea: '红葡萄面积',
  RedGrapeRatio: '红葡萄比例',
  WhiteGrapeArea: '白葡萄面积',
  WhiteGrapeRatio: '白葡萄比例',
  MainVariety: '主要葡萄品种',
  OtherVariety: '其他葡萄品种',
  PrincipalName: '主要葡萄酒名称',
  OtherName: '其他葡萄酒名称',
  VinesAge: '平均葡萄树树龄',
  SoilType: '土壤类型',
  VendangesType: '葡萄采摘方式',
  Superficie: '葡萄园面积',
});

export const getWineryPSDataList = rowsOf({
  Website: '酒店网址',
  Ouverture: '接待时间',
  Country: '国家',
  AreaName: '地区',
  Address: '地址',
  CultureType: '文化',
  Contact: '联系人',
  Phone: '电话',
  Fax: '传真',
  EMail: '邮箱',
});
