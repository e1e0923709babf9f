import { StyleSheet, View } from 'react-native';

import { icons } from '@/store/components/common/Icons/icons';
import { lined } from '@/store/components/common/Icons/pictures/inked';
import { Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

import { useForm } from './FormProvider';

const Bell = lined('M6.5 16.5V10.75a5.5 5.5 0 0 1 11 0v5.75l1.75 1.75H4.75ZM10 20.75h4M12 5.25v-2');

/** Says whether the customer is a member of the loyalty programme. */
export function MembershipBanner() {
  const isMember = useForm().userType === 'QP';
  const Icon = isMember ? icons.MyBenefitsQP : Bell;
  return (
    <View style={[styles.banner, isMember && styles.ofMember]}>
      <View style={[styles.square, isMember && styles.squareOfMember]}>
        <Icon width={22} height={22} color={colours.ground} />
      </View>
      <Text style={styles.text}>
        {isMember ? 'Eres Cliente Puntos Norvanta' : 'Aún no eres Cliente Puntos Norvanta'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '78%',
    marginBottom: 24,
    borderRadius: corners.card,
    overflow: 'hidden',
    backgroundColor: colours.choice,
  },
  ofMember: { width: '67%', backgroundColor: colours.action },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    minHeight: 48,
    backgroundColor: '#00437A',
  },
  squareOfMember: { backgroundColor: '#B00510' },
  text: {
    ...texts.secondary,
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    alignSelf: 'center',
    fontFamily: 'Montserrat-Bold',
    color: colours.ground,
  },
});
