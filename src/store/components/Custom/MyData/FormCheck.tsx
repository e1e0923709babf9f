import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { windowSize } from '@/device/window';
import type { FieldName } from '@/state/myData/UserFormData';
import { icons } from '@/store/components/common/Icons/icons';
import { Button, Icons, Link, Text } from '@/store/components/common/primitives';
import { colours, texts, touchSize } from '@/theme/looks';

import { FieldFoot } from './FieldFoot';
import { useForm } from './FormProvider';
import { formStyles } from './formStyles';
import { Hint } from './Hint';

interface FormCheckProps {
  name: FieldName;
  label?: string;
  /** What stands between asterisks leads to `href`. */
  text: string;
  href?: string;
  style?: StyleProp<ViewStyle>;
  validation?: unknown;
  visible?: boolean;
  isRequired?: boolean;
  hasTooltip?: boolean;
  /** Said to who takes their consent back. */
  descriptionTooltip?: string;
}

/** Something to agree to. */
export function FormCheck(props: FormCheckProps) {
  const { name, label, text, href, style, validation, visible = true, isRequired } = props;
  const { hasTooltip, descriptionTooltip } = props;
  const { formData, handleInputChange, validateField, sight } = useForm();
  const [isTouched, setTouched] = useState(false);
  if (!visible) return null;

  const isChecked = formData[name] === true;
  function toggle() {
    setTouched(true);
    handleInputChange(name, !isChecked);
    if (validation) validateField(name, !isChecked);
  }
  function closeHint() {
    setTouched(false);
    handleInputChange(name, false);
  }

  return (
    <View style={style} onLayout={({ nativeEvent }) => sight.onPlace(name, nativeEvent.layout.y)}>
      {!!label && <Text style={[texts.body, styles.label]}>{label}</Text>}
      {hasTooltip && isTouched && !isChecked && (
        <Hint
          arrow="down"
          style={{ width: windowSize().width * 0.6 }}
          arrowStyle={styles.aboveBox}
          text={descriptionTooltip}
        >
          <Button
            style={styles.close}
            hitSlop={12}
            accessibilityLabel="Cerrar ayuda"
            onPress={closeHint}
          >
            <icons.ExitIcon width={12} height={12} color={colours.ground} />
          </Button>
        </Hint>
      )}
      <Pressable
        style={styles.row}
        // The box inside is what a keyboard and a screen reader use.
        accessible={false}
        tabIndex={-1}
        onPress={toggle}
      >
        <Button
          style={styles.checkArea}
          accessibilityRole="checkbox"
          accessibilityLabel={text.replaceAll('*', '')}
          aria-checked={isChecked}
          onPress={toggle}
        >
          <View style={[styles.box, isChecked && styles.checkedBox]}>
            <Icons.Check width={16} height={16} stroke={colours.ground} />
          </View>
        </Button>
        <Text style={styles.text}>
          {text
            .split('*')
            .map((piece, index) =>
              index % 2 ? (
                <Link key={index} href={href} text={piece} style={{ text: styles.link }} />
              ) : (
                piece
              ),
            )}
          {isRequired && <Text style={formStyles.star}> *</Text>}
        </Text>
      </Pressable>
      <FieldFoot name={name} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { fontFamily: 'Montserrat-Bold' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: touchSize },
  checkArea: {
    alignItems: 'center',
    justifyContent: 'center',
    width: touchSize,
    height: touchSize,
    marginLeft: -12,
  },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderColor: colours.quiet,
    borderRadius: 4,
    backgroundColor: colours.ground,
  },
  checkedBox: { borderColor: colours.choice, backgroundColor: colours.choice },
  text: { ...texts.secondary, flex: 1, lineHeight: 18, color: colours.text },
  link: { fontFamily: 'Montserrat-Bold', color: colours.choice },
  close: { marginLeft: 8, alignSelf: 'flex-start' },
  aboveBox: { marginLeft: 4 },
});
