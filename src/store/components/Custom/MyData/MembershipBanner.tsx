/*
 * Shows a coloured strip with an icon and a sentence on the customer's membership. It takes the
 * user type from the form context, so it must be rendered inside a FormProvider; outside one,
 * useForm throws.
 */
import { StyleSheet, View } from 'react-native';

import { Bell } from '@/store/components/common/Icons/Bell';
import { icons } from '@/store/components/common/Icons/icons';
import { Text } from '@/store/components/common/primitives';
import { colours, corners, texts } from '@/theme/looks';

import { useForm } from './FormProvider';

/** Says whether the customer is a member of the loyalty programme. */
export function MembershipBanner() {
  // Any type other than "QP" gets the text and the bell for those who are not members.
  const isMember = useForm().userType === 'QP';
  const Icon = isMember ? icons.MyBenefitsQP : Bell;
  return (
    <View style={[styles.banner, isMember && styles.ofMember]}>
      <View style={[styles.square, isMember && styles.squareOfMember]}>
        <Icon width={22} height={22} viewBox="0 0 24 24" color={colours.ground} />
      </View>
      <Text style={styles.text}>
        {isMember ? 'Eres Cliente Puntos Norvanta' : 'Aún no eres Cliente Puntos Norvanta'}
      </Text>
    </View>
  );
}

/**
 * The base styles describe the strip of a customer who is no member. ofMember and squareOfMember
 * come later in their style arrays and so win: the width goes from 78% to 67%, and the colours
 * change.
 */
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
