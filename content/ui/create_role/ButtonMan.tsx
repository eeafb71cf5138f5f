import { figure } from '../theme/figure'

export const ButtonMan = figure('prince', 'blue', ['男生', 'Man'])
