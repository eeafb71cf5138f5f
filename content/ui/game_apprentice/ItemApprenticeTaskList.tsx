import { component } from '#views'
import { card, itemCell } from '../../art/frames'
import { done } from '../../art/marks'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ProgressCommon } from '../basic_component/ProgressCommon'
import { ItemSlot } from '../theme/cells'
import { Card } from '../theme/Panel'
import { Body, Note } from '../theme/texts'

const small = { width: 140, height: 66 }

/** A task of the apprentice, and the score that it adds. */
export const ItemApprenticeTaskList = component(
  {
    width: 608,
    height: 108,
    controllers: { state: ['set', 'finished', 'done', 'offered'], side: ['apprentice', 'master'] },
  },
  <Card
    fill
    row
    padding={[6, 14, 12, 14]}
    looks={{ state: { finished: { src: card('gold') }, done: { src: card('dull') } } }}
  >
    <stack width={80} height={80}>
      <ItemSlot center scale={0.87} sample={itemCell('sparkles', 'purple')} />
    </stack>
    <column live grow={1} height={84} gap={4} justify="center">
      <Body name="txt_title" sample="apprentice_aim_coop" size={24} height={38} />
      <ProgressCommon name="progress" width={300} height={30} show={{ side: 'apprentice' }} />
    </column>
    <stack width={140}>
      <Note text={['进行中', 'In progress']} align="center" show={{ state: 'set' }} />
      <ButtonMain name="btn_report" title={['提交', 'Hand in']} {...small} show={{ state: 'finished' }} />
      <ButtonSecond name="btn_choose" title={['布置', 'Set']} {...small} show={{ state: 'offered' }} />
      <image src={done(56)} show={{ state: 'done' }} />
    </stack>
  </Card>,
)
