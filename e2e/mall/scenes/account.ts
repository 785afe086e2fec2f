import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  MemberSetting: {},
  AccountSecurity: { who: 'member' },
  Privacy: {},
  PermissionSetting: {},
  AboutApp: { params: { headerTitle: '澄醴阁APP版本' } },
  AddressManageList: { who: 'member' },
  AddressAddOrEdit: [
    { who: 'member' },
    { name: 'region', who: 'member', steps: [{ tap: '省、市、区' }, { tap: '广东省' }] },
  ],
  OrderChooseAddressList: { who: 'member', params: { addressId: '502' } },
  OrderListPage: { who: 'member', params: { state: 'REQUIRE_PAYING' } },
} satisfies Scenes<RootParams>;
