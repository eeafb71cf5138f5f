import { figure } from '../theme/figure'

export const ButtonAsTeacher = figure('man-mage', 'gold', ['当师父', 'Master'])
