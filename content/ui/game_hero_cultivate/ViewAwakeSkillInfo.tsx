import { component } from '#views'
import { Panel } from '../theme/Panel'
import { ItemHeroUpgradeLevel } from './ItemHeroUpgradeLevel'

/** The steps of all awakenings, or the levels of a super skill. */
export const ViewAwakeSkillInfo = component(
  {},
  <Panel titleName="txt_title" sample="UI_describe_302" tint="purple">
    <list name="skill_list" of={ItemHeroUpgradeLevel} gap={8} grow={1} height={672} sample={5} />
  </Panel>,
)
