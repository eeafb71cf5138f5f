import { figure } from '../theme/figure'

export const ButtonAsTeacher = figure('wizard', 'gold', ['当师父', 'Mentor'])
