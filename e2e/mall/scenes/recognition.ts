import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  DiscernWineHome: {},
  DiscernWinePreview: {},
  DiscernWineFail: {},
  WineLabelSearchRecordList: {},
  WineRecognitionResultIndex: {},
  ScanningPage: {},
} satisfies Scenes<RootParams>;
