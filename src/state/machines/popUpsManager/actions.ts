import type { MachineAction } from '@/framework/documents';

const actions: Record<string, MachineAction> = {};

export default actions;
