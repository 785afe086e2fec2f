import { useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useIsFocused } from '@/components/screen/PageContext';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { LoadDataStateCode, WinePicture } from '../../../hkKitBarrel';
import { futureRatingAgencyActionStartCreate } from '../../../store/product/actions';
import { Card, sectionStyles } from './sectionParts';

/** The card whose reviews the store holds: stacked product pages share the slice. */
let owner: string | undefined;

/** The critics' reviews of a futures wine. */
export const HKFutureRatingAgencyView = ({ id }: { id: number }) => {
  const dispatch = useDispatch();
  const { loadDataStateCode, ResultData: reviews } = useAppSelector(
    state => state.hkRootStore.futureRatingAgencyStore,
  );
  const card = `${useId()}${id}`;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || owner === card) return;
    owner = card;
    dispatch(futureRatingAgencyActionStartCreate(id));
  }, [dispatch, card, id, isFocused]);
  if (loadDataStateCode !== LoadDataStateCode.LoadSuccess || !reviews.length) return null;
  return (
    <Card title="名家点评">
      {reviews.map(({ ratingAgency, score, description, scoreDate }, index) => (
        <View key={index} style={styles.row}>
          <WinePicture uri={ratingAgency?.ratingAgencyIconUrl} size={60} />
          <View style={styles.fill}>
            <View style={styles.row}>
              <Text style={[sectionStyles.text, styles.fill, styles.name]} numberOfLines={1}>
                {ratingAgency?.ratingAgencyName}
              </Text>
              <Text style={[sectionStyles.text, sectionStyles.red]}>评分：{score}</Text>
            </View>
            <Text style={sectionStyles.text}>{description}</Text>
            <Text style={sectionStyles.label}>{scoreDate}</Text>
          </View>
        </View>
      ))}
    </Card>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  fill: { flex: 1 },
  name: { fontWeight: 'bold' },
});
