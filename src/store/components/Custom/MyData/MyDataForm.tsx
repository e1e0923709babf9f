/*
 * Loads the customer's data, shows it in a form and steers what follows a verification or a save.
 * useMyData holds the loaded record, the loading state and the unsaved changes; MyDataForm turns
 * these into a spinner, a failure notice or the form. Changes flow from the form into a ref, and
 * each new reading lays what is kept of them over the fresh data. A save empties that ref and
 * loads again, which ends in the welcome or in leaving the screen.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCommons } from '@/framework/commerce/useCommons';
import type { BlockNode, JsonRecord } from '@/framework/documents';
import { linkTo } from '@/framework/navigation/linkTo';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { keepEntered } from '@/state/myData/keepEntered';
import { loadMyData } from '@/state/myData/loadMyData';
import {
  editableInputsSchema,
  refusedInputsSchema,
  requiredInputSchema,
  validationSchema,
} from '@/state/myData/rules';
import { emptyUserData, type UserFormData } from '@/state/myData/UserFormData';
import { useTokenCheck } from '@/state/token/useTokenCheck';
import { LoadFailure } from '@/store/components/common/Failure/LoadFailure';
import { AboveKeyboard } from '@/store/components/common/Layout/AboveKeyboard';
import { Loading } from '@/store/components/common/Loading/Loading';
import { SignInNote } from '@/store/components/common/Notice/SignInNote';
import { useIsMounted } from '@/store/components/common/useIsMounted';
import { colours } from '@/theme/looks';

import { AccessCode } from '../IdentityVerification/AccessCode';
import { Form } from './Form';
import { FormProvider } from './FormProvider';
import { type Welcome, WelcomeModal } from './WelcomeModal';

interface MyDataFormNode extends BlockNode {
  /** What new members are welcomed with. */
  props?: JsonRecord & Welcome;
}

/** What the chain knows of the customer, for them to read and to change. */
export function MyDataForm(node: MyDataFormNode) {
  const isFocused = useIsFocused();
  const customer = useCommons().StateMachine.getData('authentication');
  // Without a customer or a user both are undefined, so the destructuring doesn't fail.
  const { isAmbrel: isMember, register } = customer?.context.user ?? {};
  const { initialData, state, proof, isWelcoming, load, enter, readEntered, ...setters } =
    useMyData();
  useTokenCheck();

  // Comes after the hooks, which must run in every render, so useMyData starts its first reading
  // on mount even when this note is shown.
  if (customer?.value !== 'authorized')
    return <SignInNote text="Inicia sesión para ver tus datos" />;
  return (
    <View style={styles.screen}>
      {state === 'loading' && (
        <View style={styles.middle}>
          <Loading sizeCircle={64} />
        </View>
      )}
      {state === 'failed' && (
        <LoadFailure fillsScreen title="No pudimos cargar tus datos" retry={() => load()} />
      )}
      {state === 'loaded' && (
        <AboveKeyboard isForm>
          <FormProvider
            initialUserData={initialData}
            validationSchema={validationSchema}
            editableInputsSchema={register ? refusedInputsSchema : editableInputsSchema}
            requiredInputSchema={requiredInputSchema}
            userType={isMember ? 'QP' : 'unregistered'}
            setShowValidate={setters.setShowValidate}
            setRefreshData={setters.setRefreshData}
            onEnter={enter}
            readEntered={readEntered}
          >
            <Form />
          </FormProvider>
        </AboveKeyboard>
      )}
      {proof && isFocused && (
        <AccessCode
          setStatus={setters.setShowValidate}
          onPutOff={proof === 'wanted' ? setters.putOffProof : undefined}
        />
      )}
      <WelcomeModal
        props={{ ...node.props, showModal: isWelcoming, setShowModal: setters.setShowModal }}
      />
    </View>
  );
}

/** The customer's data as it was last loaded, and what opens over it. */
function useMyData() {
  const { hooks } = useExtension();
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const [initialData, setInitialData] = useState(emptyUserData);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  /**
   * Whether the customer must prove who they are. "needed": the loyalty programme tells nothing before. "wanted": the
   * form asks for it, and it can be put off.
   */
  const [proof, setProof] = useState<'needed' | 'wanted'>();
  const [isWelcoming, setWelcoming] = useState(false);
  /** What the customer has changed and not saved yet. It outlives another reading, as after a verification. */
  const entered = useRef<Partial<UserFormData>>({});
  // Number of the latest load. It is a ref because a reply must compare itself with the current
  // number, not with that of an old render.
  const loads = useRef(0);

  async function read(isAfterSave: boolean) {
    // If load 2 starts while load 1 is still waiting, the reply to 1 finds 1 !== 2 below and is
    // dropped, whichever comes first.
    const turn = ++loads.current;
    const reply = await loadMyData(hooks);
    // Only the answer to the latest load counts.
    if (!isMounted.current || turn !== loads.current) return;
    // Any other outcome leaves this undefined, which becomes "failed" at the end; the earlier data
    // and entries then stay as they were.
    const answer = reply.came === 'answer' ? reply.answer : undefined;
    if (answer) {
      // Must precede the next line, which lays the kept entries over the loaded data. The form
      // reads the same ref for its first errors when it mounts.
      entered.current = keepEntered(answer.data, entered.current);
      setInitialData({ ...answer.data, ...entered.current });
    }
    if (answer?.mustVerify) setProof('needed');
    // Someone who has just joined sees the welcome first, and closing it leaves the screen. Every
    // other save leaves right here.
    if (isAfterSave && answer?.hasJoined) setWelcoming(true);
    else if (isAfterSave) leave();
    setState(answer ? 'loaded' : 'failed');
  }

  function leave() {
    // The reply may come when the customer has already gone to another screen; they are not pulled
    // away from it.
    if (navigation.isFocused()) linkTo('/home/my-profile');
  }

  function load(isAfterSave = false) {
    // Takes the form off the screen while loading. It mounts anew afterwards and so works out its
    // errors again from the kept entries.
    setState('loading');
    read(isAfterSave);
  }

  // Lets the effect run once, on mount, without listing read as a dependency. It can skip load,
  // since the state already begins as "loading".
  const start = useEffectEvent(() => read(false));
  useEffect(() => void start(), []);

  return {
    initialData,
    state,
    proof,
    isWelcoming,
    load,
    readEntered: () => entered.current,
    enter(changes: Partial<UserFormData>) {
      // Later changes win over earlier ones to the same field. Writing to the ref causes no
      // render; the form shows the change from its own state.
      entered.current = { ...entered.current, ...changes };
    },
    setShowValidate(isShown: boolean) {
      setProof(isShown ? 'wanted' : undefined);
      // Closing the verification loads again, with the unsaved entries kept. Putting it off,
      // below, merely closes it.
      if (!isShown) load();
    },
    putOffProof: () => setProof(undefined),
    setRefreshData() {
      // Has to happen before the load: entries left here could be laid over the freshly saved data
      // as if still unsaved.
      entered.current = {};
      load(true);
    },
    /** Closing the welcome leaves the screen. */
    setShowModal(isShown: boolean) {
      setWelcoming(isShown);
      if (!isShown) leave();
    },
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colours.ground },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
