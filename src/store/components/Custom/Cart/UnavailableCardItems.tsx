import { View } from 'react-native';

import { ownWords } from '@/device/speech/ownWords';
import { useStyles } from '@/framework/styles/useStyles';
import { Text } from '@/store/components/common/primitives';

import { ProductPicture } from '../ProductCard/ProductPicture';
import { shortName } from '../ProductCard/shortName';

interface UnavailableCardItemsProps {
  image?: string;
  name?: string;
}

/** A product that can't be bought any more. */
export function UnavailableCardItems({ image, name }: UnavailableCardItemsProps) {
  const sheet = useStyles('modal-cardUnavailableProducts');
  return (
    <View style={sheet.card}>
      <View style={sheet.imageContainer}>
        <ProductPicture src={image} width={56} height={56} style={sheet.image} />
      </View>
      <View style={sheet.textContainer}>
        <Text style={sheet.name} {...ownWords} accessibilityLabel={name}>
          {shortName(name, 30)}
        </Text>
      </View>
    </View>
  );
}
