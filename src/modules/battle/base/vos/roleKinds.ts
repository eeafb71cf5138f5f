/*
 * Type guards that go by `roleType` alone, not by class; an undefined role is neither kind.
 */
import { RoleType } from '../kinds'
import type { VOMonster } from './VOMonster'
import type { VORole } from './VORole'
import type { VOTower } from './VOTower'

export const isTower = (role: VORole | undefined): role is VOTower => role?.roleType === RoleType.tower

export const isMonster = (role: VORole | undefined): role is VOMonster => role?.roleType === RoleType.monster
