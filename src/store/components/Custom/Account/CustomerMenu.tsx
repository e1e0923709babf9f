/*
 * Lays out the account menu for a signed-in customer: a greeting, sections that fold out, single
 * lines, the switch for notifications and, last, the ways out that the caller hands in. `menuRows`
 * picks the rows of each section by the document's flags and by membership, and CardProfile draws
 * them. Membership also greys the lines that are for members. Each section remembers for itself
 * whether it is open, so several can be open at once.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';

import type { Sheet } from '@/framework/documents';
import type { AuthenticationUser } from '@/state/machines/authentication/definition';
import { icons } from '@/store/components/common/Icons/icons';
import { Text } from '@/store/components/common/primitives';

import { ModalQR } from '../MemberCard/ModalQR';
import { BannerNoAmbrelClient } from './BannerNoAmbrelClient';
import { CardProfile } from './CardProfile';
import { MenuLine } from './MenuLine';
import { type MenuFlags, menuRows } from './menuRows';
import { SwitchButton } from './SwitchButton';

export interface CustomerMenuProps extends MenuFlags {
  showJustForUsMenu?: boolean;
  showTutorial?: boolean;
}

interface Props {
  /**
   * The flags go to `menuRows` as a whole; the two declared above are read here, for lines that
   * aren't rows of a section.
   */
  flags: CustomerMenuProps;
  styles: Sheet;
  user: AuthenticationUser;
  /**
   * Built by ProfileCustomer, which also shows it without this menu when the profile can't be
   * loaded.
   */
  waysOut: ReactNode;
}

/** The account of who has signed in. */
export function CustomerMenu({ flags, styles, user, waysOut }: Props) {
  // The line for employees needs the navigator itself, as it passes the employee's code along as a
  // parameter. The rows in the sections open a plain path through CardProfile.
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  // The modal is mounted only while this is true, and is handed the setter so that it can end its
  // own showing.
  const [showModalQR, setShowModalQR] = useState(false);
  // An unknown membership counts as none here. With `isAmbrel` undefined, the QR line and the
  // benefits are greyed, yet the banner stays away, because it waits for an explicit false.
  const isMember = user.isAmbrel === true;
  // Binds the flags and the membership, so that a section below has to name only its key.
  const rows = (section: Parameters<typeof menuRows>[0]) => menuRows(section, flags, isMember);

  return (
    <ScrollView
      style={styles.containerCard}
      contentContainerStyle={styles.containerAuthenticatedContenu}
      showsVerticalScrollIndicator={false}
    >
      <Text style={styles.greeting} accessibilityRole="header" numberOfLines={2}>
        {['Hola', user.firstName?.trim()].filter(Boolean).join(', ')}
      </Text>
      {/* `isAmbrel` is undefined until it is known: a member mustn't be asked to join. */}
      {user.isAmbrel === false && <BannerNoAmbrelClient />}
      <Section
        title="Mi cuenta"
        icon={<icons.MyProfileIcon />}
        rows={rows('account')}
        styles={styles}
        style={styles.accordContainerMyAccount}
      />
      <MenuLine
        title="Mi QR Puntos Norvanta"
        icon={isMember ? <icons.MyProfileQR /> : <icons.MyProfileQRDisabled />}
        end={isMember ? <icons.ChevronRightProfile /> : <icons.ChevronRightProfileDisabled />}
        isInert={!isMember}
        styles={styles}
        onPress={() => setShowModalQR(true)}
      />
      {showModalQR && (
        <ModalQR showModalQR setShowModalQR={setShowModalQR} isAmbrelClient={isMember} />
      )}
      <Section
        title="Beneficios Puntos Norvanta"
        icon={isMember ? <icons.MyBenefitsQP /> : <icons.MyBenefitsQPDisabled />}
        isInert={!isMember}
        rows={rows('benefits')}
        styles={styles}
      />
      {flags.showJustForUsMenu && user.isEmployee && (
        <MenuLine
          title="Solo para nosotros"
          icon={<icons.MyBenefitsQP />}
          end={<icons.ChevronRightProfile />}
          styles={styles}
          onPress={() => navigation.navigate('just-for-us', { employeeCode: user.employeeCode })}
        />
      )}
      <Section
        title="Servicio al cliente"
        icon={<icons.CustomerServiceIcon />}
        rows={rows('service')}
        styles={styles}
      />
      <Section
        title="Información legal"
        icon={<icons.LegalInfoIcon />}
        rows={rows('legal')}
        styles={styles}
      />
      {flags.showTutorial && (
        <MenuLine
          title="Tutorial"
          icon={<icons.TutorialIcon />}
          end={<icons.ChevronRightProfile />}
          styles={styles}
        />
      )}
      <SwitchButton style={styles} />
      {waysOut}
    </ScrollView>
  );
}

/**
 * Taken from the props of MenuLine, since all but the rows is passed on to the heading unchanged.
 */
interface SectionProps extends Pick<
  Parameters<typeof MenuLine>[0],
  'title' | 'icon' | 'styles' | 'style' | 'isInert'
> {
  rows: ReturnType<typeof menuRows>;
}

/** Rows that fold out below their heading. */
function Section({ rows, ...line }: SectionProps) {
  // Holds the wish, not the outcome: a section that turns inert closes at once, and is open again
  // if it becomes usable later.
  const [wantsOpen, setWantsOpen] = useState(false);
  const isOpen = wantsOpen && !line.isInert;
  // Inert is asked first, so that a greyed heading has the greyed arrow. Otherwise the arrow
  // points the way the next press will move the rows.
  const End = line.isInert
    ? icons.ChevronDownProfileDisabled
    : isOpen
      ? icons.ChevronUpProfile
      : icons.ChevronDownProfile;
  // The rows are unmounted while the section is closed. Their title is their key, so titles have
  // to differ within a section.
  return (
    <>
      <MenuLine {...line} isOpen={isOpen} end={<End />} onPress={() => setWantsOpen(!isOpen)} />
      {isOpen && (
        <View style={line.styles.sectionRows}>
          {rows.map((row) => (
            <CardProfile key={row.title} {...row} styles={line.styles} />
          ))}
        </View>
      )}
    </>
  );
}
