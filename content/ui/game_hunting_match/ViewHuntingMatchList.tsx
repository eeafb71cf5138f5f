import { component } from '#views'
import { Panel } from '../theme/Panel'
import { Note } from '../theme/texts'
import { ItemHuntingPair } from './ItemHuntingPair'

/** The hunt's ranking, its tasks or its monsters. */
export const ViewHuntingMatchList = component(
  { width: 604, height: 900, controllers: { note: ['own place', 'none'] } },
  <Panel fill titleName="txt_title" sample={['排行榜', 'Ranking']} tint="green" padding={12} gap={6}>
    <list
      name="list"
      of={ItemHuntingPair}
      stretch
      gap={8}
      selection="none"
      grow={1}
      sample={4}
      on={{ note: { none: { extend: [0, 40] } } }}
    />
    <Note name="txt_note" sample={['第3名', '#3']} align="center" height={34} show={{ note: 'own place' }} />
  </Panel>,
)
