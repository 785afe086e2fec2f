// What the product page, the wine database and the Chinese channel say about estates, regions and grapes.
import { countries, grapes, named, regions } from './seed/geography';
import { type Wine, wines } from './seed/wines';

/** A wine's name begins with its estate's. */
export const estateOf = ({ name }: Wine) => /^.*?(酒庄|酒园)/.exec(name)?.[0] ?? name;

const CUVEE =
  / (Blanc|Reserv[ae]|Highland|Cabernet|Sauvignon|Chardonnay|Marselan|Pinot|Riesling|Malbec|Old Vine|Brunello|Chianti|Barolo|Barbaresco|Amarone|Chambertin|Clos de|Gevrey|Vosne|Meursault|Bourgogne|Rosé d'Anjou)\b.*/;
export const estateNameEn = ({ nameEn }: Wine) => nameEn.replace(CUVEE, '');

/** Leaves out a place that the one before it already names, as "宁夏贺兰山东麓" does "贺兰山东麓". */
export const placesOf = (...places: (string | undefined)[]) =>
  places.filter((place, index): place is string => !!place && !places[index - 1]?.endsWith(place));

const listOf = (names: string[]) => [...new Set(names)].slice(0, 4).join('、');
const paragraphs = (...texts: string[]) => texts.map(text => `<p>${text}</p>`).join('');

export const regionProfile = (regionId: number) => {
  const { Name, countryId, climate, soil, about } = named(regions, regionId);
  const grown = wines.filter(wine => wine.regionId === regionId);
  const varieties = grown.flatMap(wine => wine.grapes.map(([id]) => named(grapes, id).Name));
  return paragraphs(
    about,
    `${Name}位于${named(countries, countryId).Name}，属${climate}，土壤以${soil}为主，常见的酿酒葡萄有${listOf(varieties)}。同一年份里，地块的朝向与采收的早晚，都会在杯中留下差别。`,
    `澄醴阁在这里选有${listOf(grown.map(estateOf))}的酒款，均由品酒师逐年试饮后引进。`,
  );
};

export const grapeProfile = (grapeId: number) => {
  const { Name, about } = named(grapes, grapeId);
  const shareIn = (wine: Wine) => wine.grapes.find(([id]) => id === grapeId)?.[1] ?? 0;
  const made = wines.filter(shareIn).sort((a, b) => shareIn(b) - shareIn(a));
  const isBlended = made.some(wine => wine.grapes.length > 1);
  return paragraphs(
    about,
    `${Name}${isBlended ? '常与其他品种混酿，彼此取长补短' : '多以单一品种装瓶，个性一目了然'}，在${listOf(made.map(wine => named(regions, wine.regionId).Name))}有出色的表现。产地凉爽，酒便清新细致；日照充足，果味则更成熟饱满。`,
    `想认识这个品种，不妨从${listOf(made.map(estateOf))}的酒款喝起。`,
  );
};
