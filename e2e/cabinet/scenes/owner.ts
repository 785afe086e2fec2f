import type { Step } from '../../scenes/scene';

export const openCabinetList: Step[] = [{ push: 'WineCabinetContain' }];

/** Opens a cabinet from the list, which also makes it the current one. */
export const openCabinet = (name = '客厅酒柜'): Step[] => [...openCabinetList, { tap: name }];
