import { NavigationRouteContext } from '@react-navigation/native';
import { use, useMemo, useRef } from 'react';

import { useStateMachines } from '../machines/useStateMachines';
import { useLinkTo } from '../navigation/useLinkTo';
import { useModalOperations } from '../screens/UIProvider';
import { useStyleguide } from '../styles/StyleguideProvider';
import { stateMachineAccess } from '../machines/stateMachineAccess';
import type { HookCommons } from './types';

/**
 * The registry's helpers together with modals, state machines and navigation. The record stays the same
 * while the component is mounted.
 */
export function useCommons(): HookCommons {
  const { sharedComponents } = useStyleguide();
  const UI = useModalOperations();
  const machines = useStateMachines();
  const linkTo = useLinkTo();
  const route = use(NavigationRouteContext);
  const latestRoute = useRef(route);
  // eslint-disable-next-line react-hooks/refs -- it is read while drawing, before any effect has run
  latestRoute.current = route;

  return useMemo(
    () => ({
      ...sharedComponents?.utils,
      UI,
      StateMachine: stateMachineAccess(machines, linkTo),
      Navigation: { linkTo, route: () => latestRoute.current },
    }),
    [sharedComponents?.utils, UI, machines, linkTo],
  );
}
