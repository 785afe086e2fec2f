import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { Scenes } from '../../scenes/scene';

export default {
  HKCartIndex: {},
  PaymentNavigator: { who: 'member' },
  OrderListPage: { who: 'member' },
  OrderInfoPage: { who: 'member' },
  DeliveryRecordListPage: { who: 'member' },
  DepositOrderDeliverySubmitPage: { who: 'member' },
  DeliveryNotesPage: { who: 'member' },
} satisfies Scenes<HKParams>;
