import { component } from '#views'
import { theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Foot } from '../theme/Page'
import { Panel, Section } from '../theme/Panel'
import { Team } from '../theme/timedModes'
import { Bag } from '../theme/trials'

/** A run that stands still. */
export const ViewPvePause = component(
  theme.stage,
  <>
    <graph fill color={theme.colours.nightDeep} opacity={0.75} />
    <Panel center width={610} title={['暂停', 'Paused']} close={false}>
      <Section title={['英雄', 'Heroes']}>
        <Team gap={6} />
      </Section>
      <Section title={['装备', 'Equipment']}>
        <Bag name="list_equip" />
      </Section>
      <Foot margin={[10, 0, 0, 0]}>
        <ButtonSecond name="btn_home" title={['放弃', 'Give up']} width={240} />
        <ButtonSecond name="btn_rank" title={['伤害统计', 'Damage']} width={240} />
      </Foot>
      <Foot>
        <ButtonMain name="btn_continue" title={['继续战斗', 'Continue']} width={496} height={88} />
      </Foot>
    </Panel>
  </>,
)
