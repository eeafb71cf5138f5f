import { figure } from '../theme/figure'

export const ButtonMan = figure('king', 'blue', ['男生', 'Man'])
