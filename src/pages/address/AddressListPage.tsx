import { type ReactNode, useCallback, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { Page } from '@/components/screen/Page';
import { EmptyState, FailedState, LoadingState } from '@/components/screen/PageStates';
import { addressActions } from '@/store/address/actions';
import type { AddressModel } from '@/store/address/records';
import { StoreStatusCode } from '@/store/kit/slice';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { AddAddressButton } from './addressParts';

interface Props {
  title: string;
  addressType?: string;
  renderAddress: (address: AddressModel) => ReactNode;
  onAdd: () => void;
  overlay?: ReactNode;
}

/** Loads and lists the member's addresses. The stored list shows until the new one arrives. */
export const AddressListPage = ({ title, addressType, renderAddress, onAdd, overlay }: Props) => {
  const dispatch = useDispatch();
  const addresses = useAppSelector(state => state.accountIndexStore.MyAddressList);
  const status = useAppSelector(state => state.accountIndexStore.getMyAddressListStatusCode);
  const load = useCallback(() => {
    dispatch(addressActions.getMyAddressList_reset());
    dispatch(addressActions.getMyAddressList_requestStart({ AddressType: addressType }));
  }, [dispatch, addressType]);
  useEffect(load, [load]);

  const renderContent = () => {
    if (addresses.length > 0) return <ScrollView>{addresses.map(renderAddress)}</ScrollView>;
    if (status === StoreStatusCode.DONE) return <EmptyState text="暂无收货地址" />;
    return status === StoreStatusCode.FAILED ? <FailedState onRetry={load} /> : <LoadingState />;
  };

  return (
    <Page
      title={title}
      backgroundColor={CommonStyle.bggray}
      footer={<AddAddressButton onPress={onAdd} />}
      overlay={overlay}
    >
      {renderContent()}
    </Page>
  );
};
