import type { PictureTemplate } from '@/appModules/cabinetShared/components/wineDetail/TemplatePictures';
import type { Chateau, GradeAwardData, NamedHtml, Numeric } from '@/appModules/cabinetShared/store/records';
import type { Id } from '@/store/api/params';
import type { Loose } from '@/store/api/records';

/** `userType` is 0 for the owner; anything else is an administrator. */
export type VirCabinetItem = { id: Id } & Loose<{ name: string; wineCount: number; userType: number }>;

/** One bottle. */
export type VirCabinetWineItem = { id: Id } & Loose<{
  layer: Numeric;
  pictureUrl: string;
  chineseName: string;
  foreignName: string;
  areas: string;
  grapeVarietys: string;
  price: Numeric;
  /** Empty without a vintage. */
  year: string;
  /** Described by the user, or left blank because its label is unknown. */
  isCustom: boolean;
  /** False while the bottle waits for recognition. */
  isRecognition: boolean;
  /** The user's tick; the server doesn't know it. */
  selected: boolean;
  createdTime: string;
}>;

export type VirCabinetLayer = Loose<{ layer: Numeric; wineCount: number; wines: VirCabinetWineItem[] }>;

export type VirCabinetData = Loose<{
  cabinetName: string;
  wineTotalCount: number;
  layerDetail: VirCabinetLayer[];
}>;

/** A label photo that waits for recognition, and the bottles it stands for. */
export interface VirLabelQueueEntry {
  imageUri?: string | null;
  virWineIds: Id[];
  year?: string | null;
  layer?: Numeric | null;
  /** All attempts have failed. The photo stays for the user, who must describe the bottles. */
  isUnrecognised?: boolean;
}

export type VirLabelSearchResult = Loose<{
  /** The best match first. */
  wineList: Loose<{ wineId: Id; name: string; nameEn: string; areas: string; grapes: string }>[];
  /** The server's copy of the photo. */
  searchImageUrl: string;
}>;

export type VirCabinetShareUser = { id: Id } & Loose<{ userName: string }>;

export type VirCabinetProductModel = Loose<{
  id: Id;
  /** Only for a wine that the mall knows. */
  productId: Id;
  wineLogo: string;
  chineseName: string;
  foreignName: string;
  price: Numeric;
  priceTitle: string;
  year: string;
  winelogoStory: string;
  chateau: string;
  areas: string;
  grapeVarietys: string;
  flavor: string;
  summary: string;
  gradeAwardData: GradeAwardData;
  pTempls: PictureTemplate[];
  chateauData: Chateau;
  areaData: NamedHtml;
  grapeData: NamedHtml[];
}>;
