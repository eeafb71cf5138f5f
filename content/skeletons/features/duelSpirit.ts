/*
 * Offers the duel spirit as a skeleton, built by `piece` when called.
 */
import { duelSpirit } from '../../duelSpirit'
import type { Skeletons } from '../all'
import { piece } from '../piece'

export default { duelSpirit: () => piece(duelSpirit) } satisfies Skeletons
