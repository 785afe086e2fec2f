export { AesUtil } from '@/appModules/cabinetShared/utils/AesUtil';
export { EventNoticeUtil } from './EventNoticeUtil';
export { RegexUtil } from './RegexUtil';
export { BindWineSearchHistoryUtil, SearchHistoryUtil } from './searchHistory';
