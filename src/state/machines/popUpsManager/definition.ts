import type { MachineDefinition } from '@/framework/documents';

/** Which pop-ups may show. An empty text means that nothing was decided yet, which isn't a no. */
export interface PopUpsManagerContext {
  enableUpdatePopUps: boolean | '';
  enablePromotionalPopUps: boolean | '';
}

export const popUpsManager: MachineDefinition = {
  config: {
    id: 'popUpsManager',
    initial: 'default',
    context: {
      enableUpdatePopUps: '',
      enablePromotionalPopUps: '',
    } satisfies PopUpsManagerContext,
    states: {
      default: {
        on: {
          'ACTIVE-UPDATE-POPUPS': { actions: ['active-UpdatePopUps'] },
          'ACTIVE-PROMOTIONAL-POPUPS': { actions: ['active-PromotionalPopUps'] },
        },
      },
    },
  },
};
