import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  MemberSetting: {},
  AccountSecurity: { who: 'member' },
  Privacy: {},
  PermissionSetting: {},
  AboutApp: {},
  AddressManageList: { who: 'member' },
  AddressAddOrEdit: { who: 'member' },
  OrderChooseAddressList: { who: 'member' },
  OrderListPage: { who: 'member', params: { state: 'REQUIRE_PAYING' } },
} satisfies Scenes<RootParams>;
