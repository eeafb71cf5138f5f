import { component } from '#views'
import { TaskList } from '../theme/shelves'
import { TAB } from './sizes'

/** The tasks of the pass. */
export const ViewActivityWinterTask = component(TAB, <TaskList fill />)
