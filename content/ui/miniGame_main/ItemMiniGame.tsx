import { button } from '#views'
import { button as plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark } from '../../art/marks'
import { Host } from '../theme/Host'
import { Card } from '../theme/Panel'
import { Body, Heading } from '../theme/texts'

/** Who plays it, and with what. */
const players = [
  ['tower', 'king', 'castle'],
  ['eliminate', 'riddler', 'puzzle-piece'],
  ['pairs', 'rabbit', 'joker'],
  ['roll', 'elf', 'shield'],
] as const

/** One game in the list, with its next level. */
export const ItemMiniGame = button(
  {
    width: 608,
    height: 210,
    press: 0.98,
    controllers: {
      type: ['locked', 'playable', 'finished'],
      game_type: ['tower', 'eliminate', 'pairs', 'roll'],
    },
    sample: [{ pages: { type: 'playable' } }, { pages: { game_type: 'roll' } }],
  },
  <Card fill row gap={20} padding={[16, 28, 22, 20]} look="lit">
    <stack width={200} height={160}>
      {players.map(([game, hero, drawing]) => (
        <Host key={game} hero={hero} thing={drawing} height={166} show={{ game_type: game }} />
      ))}
    </stack>
    <column grow={1} gap={8} justify="center">
      <Heading name="txt_name" size={38} sample="miniGame_eliminate" />
      <Body
        name="txt_level"
        size={28}
        sample={['第12关', 'Level 12']}
        show={{ type: ['locked', 'playable'] }}
      />
    </column>
    <stack width={110} height={120}>
      <image center src={plate('green')} width={110} height={92} show={{ type: 'playable' }} />
      <image src={mark('right', 60)} center show={{ type: 'playable' }} />
      <image src={icon('check-mark-button', 80)} show={{ type: 'finished' }} />
      <column align="center" show={{ type: 'locked' }}>
        <image src={icon('locked', 64)} />
        <row gap={2}>
          <image src={icon('trophy', 30)} />
          <Heading name="txt_score" size={24} width={64} sample="1150" />
        </row>
      </column>
    </stack>
  </Card>,
)
