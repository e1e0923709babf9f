import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useStyles } from '@/framework/styles/useStyles';
import type { Part } from '@/state/popUps/combinedParts';
import { Button, Text } from '@/store/components/common/primitives';

interface PartTextsProps {
  part: Part;
  onPress: () => void;
  /** What stands in the place of the description. */
  children?: ReactNode;
}

/** The texts of an update, and its button. A promotion has none of that. */
export function PartTexts({ part, onPress, children }: PartTextsProps) {
  const base = useStyles('pupUp-default');
  const own = useStyles('home-popUp-update');
  const { kind, title, description, picture, label } = part;
  if (kind === 'promotional') return children;

  const place = picture?.url ? 'imgBackgroundOn' : 'imgBackgroundOff';
  return (
    <>
      {!!title?.text && (
        <View style={[own.titleContainer, base.titleContainer, words]}>
          <Text style={own.title ?? { color: title.color }} accessibilityRole="header">
            {title.text}
          </Text>
        </View>
      )}
      {children ??
        (description && title?.text !== '' && (
          <View style={[own.textContainer ?? base.textContainer, words]}>
            <Text style={[base.text, own.text, description.color && { color: description.color }]}>
              {description.text}
            </Text>
          </View>
        ))}
      {!!label && (
        <View style={[base[place], own[place], fitting]}>
          <Button style={own.button ?? base.button} activeOpacity={0.5} onPress={onPress}>
            <Text style={[base.buttonText, own.buttonText]}>{label}</Text>
          </Button>
        </View>
      )}
    </>
  );
}

/** Centred also in boxes that are smaller than the sheets expect. */
const fitting = { alignSelf: 'center', maxWidth: '95%' } as const;
/** A press on words is meant for the picture below them. */
const words = { ...fitting, pointerEvents: 'none' } as const;
