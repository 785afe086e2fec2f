import type { CabinetProductModel } from '@/appModules/wineCabinet/store/api/records';
import { competition, medalOf, scoresOf } from '../mall/catalogue';
import { productRecord } from '../mall/productRecord';
import { guides } from '../mall/seed/geography';
import { iconPicture, viewPicture } from '../pictures/addresses';
import type { Shop } from '../shop';
import { type CabinetWine, stockWines, summaryOf, type WineProduct } from './wines';

/** A wine's page, without what depends on the cabinet. */
export const wineDetail = (shop: Shop, wine: CabinetWine): CabinetProductModel => {
  const { productId, type, price, priceTitle } = summaryOf(wine);
  return {
    id: productId,
    productId,
    type,
    price,
    priceTitle,
    wineLogo: wine.picUrl,
    chineseName: wine.name,
    foreignName: wine.nameEn,
    ...(wine.product
      ? catalogueDetails(shop, wine.product)
      : { priceType: -1, shopTime: wine.storedAt.slice(0, 10) }),
  };
};

const catalogueDetails = (shop: Shop, product: WineProduct): CabinetProductModel => {
  const record = productRecord(shop, product);
  const { ProductDetailPropertiesModel: properties, Chateau, Area } = record;
  const vintages = stockWines(shop)
    .filter(({ wine }) => wine.guid === product.wine.guid)
    .sort((a, b) => b.year - a.year);
  return {
    IsWine: true,
    priceType: product.published ? product.type : -1,
    pfhj: scoresOf(product)
      .map(({ NameShort, ScoreString }) => `${NameShort} ${ScoreString}`)
      .join('  '),
    category: properties?.Category,
    capacity: properties?.Capacity,
    alcoholicStrength: properties?.AlcoholicStrength,
    tasteTempe: properties?.TasteTempe,
    packManner: properties?.PackManner,
    rank: properties?.Rank,
    annualOutput: record.AnnualOutput,
    chateau: record.ChateauName,
    areas: record.AreaList,
    grapeVarietys: record.Grapes,
    summary: `${record.ChateauName}的${product.year}年份，以${record.Grapes}酿成。香气层次分明，结构平衡，余味悠长。`,
    pTempls: ['estate', 'cellar'].map(subject => ({
      content: viewPicture(`${product.wine.guid.slice(0, 8)}-${subject}`),
      imgWidth: 750,
      imgHeight: 500,
    })),
    gradeAwardData: {
      tastingNoteModels: vintages.map(vintage => ({
        key: vintage.year,
        data: scoresOf(vintage).map(({ ScoreString }, index) => ({
          logoSrc: iconPicture('medal-outline', '#e9bd85'),
          chineseName: guides[index]?.Name,
          score: ScoreString,
        })),
      })),
      awardModels: vintages.filter(medalOf).map(vintage => ({
        key: vintage.year,
        data: [{ chinesename: competition, awardGrade: medalOf(vintage) }],
      })),
    },
    chateauData: {
      chateauName: Chateau?.ChateauName,
      foreginName: Chateau?.ForeginName,
      coverImageUrl: Chateau?.CoverImageUrl,
      chateauSummary: Chateau?.ChateauSummary,
    },
    AreaData: { chineseName: Area?.chineseName, foreignName: Area?.ForeignName, content: Area?.Content },
    grapeData: record.GrapeVarietys?.map(grape => ({
      chineseName: grape.ChineseName,
      foreignName: grape.ForeignName,
      content: grape.Content,
    })),
  };
};
