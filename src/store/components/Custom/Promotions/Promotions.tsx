import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { Promotion } from '@/state/promotions/Promotion';
import { channelFilterOptions, useShownPromotions } from '@/state/promotions/useShownPromotions';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { List } from '@/store/components/common/List/List';
import { Loading } from '@/store/components/common/Loading/Loading';
import { FilterOptions } from '@/store/components/common/Picker/FilterOptions';
import { Button, Text } from '@/store/components/common/primitives';
import { colours, mainButton, mainButtonText } from '@/theme/looks';

import type { PromotionFamily } from './families';
import { PromotionCard } from './PromotionCard';
import { PromotionQuantity } from './PromotionQuantity';

interface PromotionsProps {
  promotions: Promotion[];
  family: PromotionFamily;
  /** Stands between the filter and the promotions. */
  top?: ReactNode;
  /** Stands where there are no promotions, or none of that channel. */
  instead?: ReactNode;
}

/** Promotions by the channel where they can be redeemed, a few at first. */
export function Promotions({ promotions, family, top, instead }: PromotionsProps) {
  const filterSheet = useStyles('order-list');
  const { shown, hasMore, isLoadingMore, loadMore, ...filter } = useShownPromotions(promotions);
  return (
    <List
      style={styles.list}
      data={shown}
      // With its place: of several with the same id the list would show the last one alone.
      keyExtractor={({ id }, place) => `${id} ${place}`}
      estimatedItemSize={400}
      renderItem={({ item }) => <PromotionCard promotion={item} family={family} />}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <>
          {promotions.length > 0 && (
            <View style={styles.head}>
              <FilterOptions
                sheet={filterSheet}
                items={channelFilterOptions}
                value={filter.selectedChannel}
                onPick={filter.handleChannelSelect}
              />
              <PromotionQuantity quantity={shown.length} />
            </View>
          )}
          {top}
        </>
      }
      ListEmptyComponent={<>{instead}</>}
      ListFooterComponent={
        <FootRoom style={styles.foot}>
          {isLoadingMore && <Loading sizeCircle={30} />}
          {hasMore && !isLoadingMore && (
            <Button style={styles.more} onPress={loadMore}>
              <Text style={styles.moreText}>Cargar más</Text>
            </Button>
          )}
        </FootRoom>
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colours.grouped },
  head: { gap: 12, padding: 16 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
  more: {
    ...mainButton,
    borderWidth: 1.5,
    borderColor: colours.choice,
    backgroundColor: colours.ground,
  },
  moreText: { ...mainButtonText, color: colours.choice },
});
