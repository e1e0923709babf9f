import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Montserrat_800ExtraBold } from '@expo-google-fonts/montserrat/800ExtraBold';
import { Montserrat_900Black } from '@expo-google-fonts/montserrat/900Black';

/** The files of the typefaces, by the names that style sheets use. */
export const fontFiles = {
  'Montserrat-Black': Montserrat_900Black,
  'Montserrat-ExtraBold': Montserrat_800ExtraBold,
  'Montserrat-Bold': Montserrat_700Bold,
  'Montserrat-SemiBold': Montserrat_600SemiBold,
  'Montserrat-Medium': Montserrat_500Medium,
  'Montserrat-Regular': Montserrat_400Regular,
  'Montserrat-Light': Montserrat_300Light,
  // Style sheets also name a typeface that isn't free; Montserrat stands in for it.
  'SFUIText-Bold': Montserrat_700Bold,
  'SFUIText-SemiBold': Montserrat_600SemiBold,
  'SFUIText-Medium': Montserrat_500Medium,
  'SFUIText-Regular': Montserrat_400Regular,
  'SFUIText-Light': Montserrat_300Light,
};
