import { ScrollView, View } from 'react-native';

import type { BlockNode, Sheet } from '@/framework/documents';
import { useStatusStrip } from '@/framework/screens/statusStrip';
import { useStyles } from '@/framework/styles/useStyles';
import { FootRoom } from '@/store/components/common/Layout/FootRoom';
import { Link, Text } from '@/store/components/common/primitives';

import { useFirstTasks } from './useFirstTasks';
import { topColour, WalkthroughPicture } from './WalkthroughPicture';

interface WalkthroughNode extends BlockNode {
  props: {
    style?: string;
    continue?: boolean;
    continueText?: string;
    continueUrl?: string;
    signup?: boolean;
    signupText?: string;
    signupUrl?: string;
    guest?: boolean;
    guestText?: string;
    guestUrl?: string;
  };
}

/** Welcomes whoever isn't signed in. */
export function WalkthroughView({ props }: WalkthroughNode) {
  const sheet = useStyles(props.style);
  useStatusStrip(topColour);
  useFirstTasks();

  return (
    <View style={sheet.walkthroughContainer}>
      <View style={sheet.backgroundImage}>
        <WalkthroughPicture />
      </View>
      {/* It scrolls only where the customer's letters are so large that not all fits. */}
      <ScrollView style={sheet.overlay} contentContainerStyle={edges}>
        <View style={sheet.containerTitle}>
          <Text style={sheet.textTitle} accessibilityRole="header">
            Norvanta
          </Text>
          <Text style={sheet.textDescription}>{'Todo lo que necesitas \nen un solo lugar.'}</Text>
        </View>
        <FootRoom style={sheet.containerButtons}>
          {props.continue && <Way kind="continue" props={props} sheet={sheet} />}
          {props.signup && <Way kind="signup" props={props} sheet={sheet} />}
          {props.guest && <Way kind="guest" props={props} sheet={sheet} />}
        </FootRoom>
      </ScrollView>
    </View>
  );
}

/** Shares of the screen's width. */
const edges = { flexGrow: 1, paddingHorizontal: '7%', paddingTop: '14%' } as const;

/** For a text that needs two lines. */
const inMiddle = { textAlign: 'center' } as const;

interface WayProps {
  kind: 'continue' | 'signup' | 'guest';
  props: WalkthroughNode['props'];
  sheet: Sheet;
}

function Way({ kind, props, sheet }: WayProps) {
  const href = props[`${kind}Url`];
  if (!href) return null;
  return (
    <Link href={href} style={{ container: sheet[`${kind}Link`] }}>
      <Text style={[inMiddle, sheet[`${kind}LinkText`]]}>{props[`${kind}Text`]}</Text>
    </Link>
  );
}
