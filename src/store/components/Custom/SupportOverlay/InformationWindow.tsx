import { useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/device/alert';
import { copyText } from '@/device/clipboard';
import { useCommons } from '@/framework/commerce/useCommons';
import { useCartStore } from '@/state/cart/useCartStore';
import { mask } from '@/state/support/mask';
import type { useSupportInformation } from '@/state/support/useSupportInformation';
import { icons } from '@/store/components/common/Icons/icons';
import { DividerLine } from '@/store/components/common/Layout/DividerLine';
import { NoticeModal } from '@/store/components/common/Notice/NoticeModal';
import { Button, ButtonLoading, Text } from '@/store/components/common/primitives';
import { colours, corners, mainButton, mainButtonText, texts, touchSize } from '@/theme/looks';

type Information = ReturnType<typeof useSupportInformation>;

const tabs = { orderForm: 'OrderForm', cookies: 'Cookies' };

export function InformationWindow(information: Information) {
  const { isOpen, isLoading, isSending, sendToMasterData, close } = information;
  const [tab, setTab] = useState<keyof typeof tabs>('orderForm');
  const Content = tab === 'orderForm' ? OrderFormTab : CookiesTab;
  return (
    <NoticeModal isShown={isOpen} title="Information" sheet={styles} onClose={close}>
      <View style={styles.window}>
        {isLoading ? (
          <View style={styles.loading}>
            <ActivityIndicator size={50} color={colours.action} accessibilityLabel="Cargando" />
            <Text style={texts.body}>Estamos cargando la información...</Text>
          </View>
        ) : (
          <>
            <Text style={styles.title} accessibilityRole="header">
              Information
            </Text>
            <View style={styles.row} role="tablist">
              {Object.entries(tabs).map(([name, label]) => (
                <Button
                  key={name}
                  role="tab"
                  aria-selected={name === tab}
                  style={[styles.tab, name === tab && styles.activeTab]}
                  onPress={() => setTab(name as keyof typeof tabs)}
                >
                  <Text style={[styles.tabText, name === tab && styles.activeTabText]}>
                    {label}
                  </Text>
                </Button>
              ))}
            </View>
            <ScrollView style={styles.content}>
              <Content {...information} />
            </ScrollView>
            <View style={[styles.row, styles.buttons]}>
              <Button style={styles.button} aria-busy={isSending} onPress={sendToMasterData}>
                {isSending ? <ButtonLoading /> : <Text style={mainButtonText}>Enviar a MD</Text>}
              </Button>
              <Button style={styles.button} onPress={close}>
                <Text style={mainButtonText}>Cerrar</Text>
              </Button>
            </View>
          </>
        )}
      </View>
    </NoticeModal>
  );
}

function OrderFormTab({ snapshot: { orderFormId, address = {} } }: Information) {
  const localId = useCartStore((cart) => cart.orderFormId);
  const local = useCommons().StateMachine.getData('geoManager')?.context.addAddressForm;
  return (
    <>
      <Field label="OrderFormId" value={orderFormId} canCopy />
      <Field label="OrderFormId Local" value={localId} canCopy />
      <Line
        label="Dirección orderForm"
        parts={[address.street, address.state, address.city, address.postalCode]}
      />
      <Line
        label="Dirección Local"
        parts={[local?.street, local?.department, local?.city, local?.postalCode]}
      />
    </>
  );
}

/** The cookies to show. The secret ones prove who somebody is: they are masked, and can't be copied. */
const cookieFields: [name: string, isSecret: boolean][] = [
  ['VtexIdclientAutCookie', true],
  ['VtexIdclientAutCookie_norvanta', true],
  ['checkout.vtex.com', false],
  ['vtex_segment', false],
  ['vtex_session', true],
];

const CookiesTab = ({ cookies }: Information) =>
  cookieFields.map(([name, isSecret]) => {
    const value = cookies[name]?.value;
    return (
      <Field key={name} label={name} value={isSecret ? mask(value) : value} canCopy={!isSecret} />
    );
  });

interface FieldProps {
  label: string;
  value?: string | null;
  canCopy: boolean;
}

function Field({ label, value, canCopy }: FieldProps) {
  return (
    <>
      <Text style={styles.label}>{label}:</Text>
      <View style={styles.row}>
        <Text style={styles.value} selectable>
          {value}
        </Text>
        {canCopy && (
          <Button
            style={styles.copy}
            accessibilityLabel={`Copiar ${label}`}
            onPress={() => copyToClipboard(value ?? '')}
          >
            <icons.ListIcon color={colours.choice} />
            <Text style={styles.copyText}>Copiar</Text>
          </Button>
        )}
      </View>
      <DividerLine style="divider-informationModal" />
    </>
  );
}

const Line = ({ label, parts }: { label: string; parts: (string | null | undefined)[] }) => (
  <>
    <Text style={styles.label}>{label}:</Text>
    <Text style={texts.body}>{parts.map((part) => part ?? '').join(', ')}</Text>
    <DividerLine style="divider-informationModal" />
  </>
);

const copyToClipboard = (text: string) =>
  copyText(text).then(
    () => showAlert('Copiado', 'El texto se ha copiado al portapapeles.'),
    () => showAlert('No se pudo copiar', 'Mantén presionado el texto para copiarlo.'),
  );

const styles = StyleSheet.create({
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  window: {
    width: '90%',
    height: '70%',
    padding: 16,
    borderRadius: corners.sheet,
    backgroundColor: colours.ground,
  },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  title: { ...texts.screenTitle, textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '50%',
    minHeight: touchSize,
    borderBottomWidth: 2,
    borderColor: colours.line,
  },
  activeTab: { borderColor: colours.action },
  tabText: { ...texts.body, color: colours.quiet },
  activeTabText: { color: colours.action },
  content: { flex: 1, marginVertical: 16 },
  label: { ...texts.secondary, marginBottom: 4 },
  value: {
    ...texts.secondary,
    flex: 1,
    // A browser would rather widen the window than break a long value.
    minWidth: 0,
    minHeight: 36,
    padding: 8,
    borderWidth: 1,
    borderColor: colours.line,
    borderRadius: corners.card,
    color: colours.text,
  },
  copy: { alignItems: 'center', justifyContent: 'center', minWidth: 64, minHeight: touchSize },
  copyText: { ...texts.secondary, color: colours.choice },
  buttons: { gap: 12 },
  button: { ...mainButton, flex: 1, paddingHorizontal: 8 },
});
