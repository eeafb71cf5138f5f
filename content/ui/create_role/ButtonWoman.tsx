import { figure } from '../theme/figure'

export const ButtonWoman = figure('princess', 'red', ['女生', 'Woman'])
