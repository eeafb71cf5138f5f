import { FightType } from '@/modules/battle/base/fightTypes'
import { ServiceMatchControl } from '@/modules/gameMatch/vos/ServiceMatchControl'
import type { VOItemGuideLevel } from './vos/VOItemGuideLevel'

export const playLevel = ({ tableData: { selftRobotGroup, otherRobotGroup } }: VOItemGuideLevel): void =>
  ServiceMatchControl.getInstance().requestMatch_fight(FightType.guide, [selftRobotGroup, otherRobotGroup])
