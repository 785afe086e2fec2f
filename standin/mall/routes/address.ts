import type { AddressModel, RegionOption, RegionsOfDistrict } from '@/store/address/records';
import { memberApi, refuse } from '../../routing';
import type { Member } from '../seed/members';
import { pathTo, provinces, regionsIn } from '../seed/regions';

interface SentAddress {
  ReceiptName: string;
  MobileNumber: string;
  DistrictId: number | string;
  StreetAddress: string;
}

/** The capital of each province, by the first two figures of its codes. */
const capitals: Record<number, [latitude: number, longitude: number]> = {
  11: [39.9, 116.4],
  12: [39.13, 117.2],
  31: [31.22, 121.42],
  32: [32.06, 118.79],
  33: [30.27, 120.15],
  35: [26.08, 119.3],
  37: [36.65, 117],
  42: [30.59, 114.3],
  44: [23.13, 113.26],
  50: [29.56, 106.55],
  51: [30.57, 104.07],
  64: [38.49, 106.23],
};

/** Near enough for the sample shop: each district lies a little further east of the capital. */
const coordinatesOf = (districtId: number) => {
  const [Lat, Lng] = capitals[Math.floor(districtId / 10_000)] ?? [];
  return { Lat, Lng: Lng && Lng + (districtId % 100) / 200 };
};

const written = (sent: SentAddress) => {
  const path = pathTo(String(sent.DistrictId)).map(({ Text }) => Text);
  if (!sent.ReceiptName || !sent.MobileNumber || !sent.StreetAddress) refuse('请填写完整的收货信息');
  if (path.length < 2) refuse('请选择所在地区');
  return {
    ReceiptName: sent.ReceiptName,
    MobileNumber: sent.MobileNumber,
    DistrictId: Number(sent.DistrictId),
    DistrictText: path.join(' '),
    StreetAddress: sent.StreetAddress,
    ...coordinatesOf(Number(sent.DistrictId)),
    AddressString: `${path.join('')}${sent.StreetAddress}`,
  };
};

const held = (member: Member, id: number | string): AddressModel =>
  member.addresses.find(({ Id }) => Id === Number(id)) ?? refuse('收货地址不存在');

const makeDefault = (member: Member, id: number) => {
  for (const address of member.addresses) address.IsDefaultAddress = address.Id === id;
};

export default [
  memberApi('/Account/GetMyAddress', ({ member }): { List: AddressModel[] } => ({ List: member.addresses })),

  memberApi<SentAddress>('/Account/AddNewAddress', ({ body, member }): { AddressId: number } => {
    const AddressId = Math.max(900, ...member.addresses.map(({ Id }) => Id)) + 1;
    const isFirst = member.addresses.length === 0;
    member.addresses.push({ ...written(body), Id: AddressId, IsDefaultAddress: isFirst });
    return { AddressId };
  }),
  memberApi<SentAddress & { Id: number | string }>('/Account/EditOldAddress', ({ body, member }) => {
    Object.assign(held(member, body.Id), written(body));
  }),
  memberApi<{ Id: number | string }>('/Account/SetDefaultAddress', ({ body, member }) =>
    makeDefault(member, held(member, body.Id).Id),
  ),
  memberApi<{ Id: number | string }>('/Account/DeleteAddress', ({ body, member }) => {
    const { Id, IsDefaultAddress } = held(member, body.Id);
    member.addresses = member.addresses.filter(address => address.Id !== Id);
    if (IsDefaultAddress && member.addresses[0]) makeDefault(member, member.addresses[0].Id);
  }),

  memberApi<{ parentId: number | string }>(
    '/Account/GetOptionByParentId',
    ({ body }): { OptionList: RegionOption[] } => ({
      OptionList: regionsIn(String(body.parentId)),
    }),
  ),
  memberApi<{ districtId: number | string }>('/Account/GetDistricts', ({ body }): RegionsOfDistrict => {
    const [province, city, area] = pathTo(String(body.districtId));
    if (!province) return refuse('地区不存在');
    return {
      ProviceText: province.Text,
      CityText: city?.Text ?? '',
      AreaText: area?.Text ?? '',
      Provices: regionsIn(provinces),
      Citys: regionsIn(province.Value),
      Areas: city ? regionsIn(city.Value) : [],
    };
  }),
];
