import { randomArena } from '../../events/arenas'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ItemWinRecord } from '../game_playassemble/ItemWinRecord'
import { Title } from '../theme/texts'
import { Actions, MatchButton, modePage, Prizes, Rivals, Team, WIN_PRIZES } from '../theme/timedModes'
import { ItemArenaOffer } from './ItemArenaOffer'

const playing = { state: ['running', 'over'] }
const picking = { state: 'picking' }

/** A run of the random arena: first its five picks, then its battles. */
export const ViewRandomArenaMain = modePage(
  randomArena,
  { room: 0, line: 'random_arena_in_help1', controllers: { state: ['running', 'over', 'picking'] } },
  <>
    <graph name="itemLights" right={139} top={153} width={1} height={1} />
    <Team />
    <Rivals
      teams={[
        ['duck', 'twin', 'hen'],
        ['egg', 'professor', 'sprout'],
      ]}
      show={playing}
    />
    <ItemWinRecord name="item_record" show={playing} />
    <Prizes title={WIN_PRIZES} show={playing} />
    <Actions high>
      <row gap={16} show={{ state: 'running' }}>
        <ButtonSecond name="btn_giveup" title={['放弃', 'Give up']} width={200} height={88} />
        <MatchButton />
      </row>
      <ButtonMain
        name="btn_end"
        title={['结束本轮', 'End the run']}
        width={320}
        height={88}
        show={{ state: 'over' }}
      />
    </Actions>
    <column live left={12} right={12} top={440} bottom={24} gap={12} justify="center" show={picking}>
      <Title name="txt_pick" sample={['选择第1名英雄', 'Pick hero 1 of 5']} height={60} />
      <list
        name="list_offer"
        of={ItemArenaOffer}
        layout="row"
        align="center"
        gap={8}
        scroll={false}
        selection="none"
        height={590}
        sample={3}
      />
    </column>
  </>,
)
