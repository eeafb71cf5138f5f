import { figure } from '../theme/figure'

export const ButtonAsStudent = figure('student', 'green', ['当徒弟', 'Apprentice'])
