import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { resultMark } from '../../art/marks'
import { Card } from '../theme/Panel'
import { Heading } from '../theme/texts'
import { ItemBattleArrayHero } from './ItemBattleArrayHero'

/** One team of a player. */
export const ItemBattleArraySelect = component(
  { width: 608, height: 114, controllers: { state: ['free', 'chosen', 'locked', 'lost', 'won'] } },
  <Card
    row
    fill
    gap={6}
    padding={[8, 14, 14, 14]}
    looks={{
      state: {
        chosen: { src: card('lit') },
        locked: { src: card('lit') },
        lost: { src: card('dull') },
        won: { src: card('dull') },
      },
    }}
  >
    <Heading name="txt_index" sample="1" align="center" width={40} height={44} />
    <list
      name="list_hero"
      of={ItemBattleArrayHero}
      layout="row"
      gap={6}
      scroll={false}
      selection="none"
      width={468}
      height={88}
      sample={5}
    />
    <stack grow={1} height={56}>
      <image src={icon('backhand-index-pointing-left', 50)} show={{ state: 'chosen' }} />
      <image src={icon('locked', 48)} show={{ state: 'locked' }} />
      <image
        src={resultMark('won')}
        on={{ state: { lost: { src: resultMark('lost') } } }}
        show={{ state: ['lost', 'won'] }}
      />
    </stack>
    <graph name="click" fill />
  </Card>,
)
