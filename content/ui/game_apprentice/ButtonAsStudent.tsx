import { figure } from '../theme/figure'

export const ButtonAsStudent = figure('fox', 'green', ['当徒弟', 'Apprentice'])
