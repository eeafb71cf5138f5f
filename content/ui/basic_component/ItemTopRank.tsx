import { type CommonProps, component } from '#views'
import { card } from '../../art/frames'
import { icon, rankMedal } from '../../art/icons'
import { pageLooks } from '../theme/pages'
import { Body, Note } from '../theme/texts'
import { ItemGender } from './ItemGender'
import { ItemHead } from './ItemHead'
import { ItemRoleFigure } from './ItemRoleFigure'

const ranks = ['first', 'second', 'third'] as const
const player = { null: 'player' }

const Plate = (props: CommonProps) => (
  <image
    left={0}
    right={0}
    bottom={0}
    src={card('warm')}
    on={{ rank: { second: { src: card('dull') }, third: { src: card() } } }}
    {...props}
  />
)

/** One of the top three players of a ranking. A figure stands on its plate. */
export const ItemTopRank = component(
  {
    width: 176,
    height: 250,
    controllers: {
      rank: ranks,
      null: ['player', 'nobody yet', 'not known yet'],
      look: ['head', 'figure'],
      has_sociaty: ['no guild', 'guild'],
      series_win: ['hidden', 'shown'],
    },
    sample: [
      { pages: { has_sociaty: 'guild', series_win: 'shown' } },
      { pages: { rank: 'second', look: 'figure' } },
      { pages: { rank: 'third', null: 'nobody yet' } },
    ],
  },
  <>
    <Plate top={40} show={{ look: 'head' }} />
    <Plate top={82} show={{ look: 'figure' }} />
    <column fill align="center" padding={[0, 8, 10, 8]}>
      <stack width={100} height={96}>
        <ItemHead name="item_head" show={{ ...player, look: 'head' }} />
        <ItemRoleFigure
          name="item_role"
          scale={0.75}
          center="x"
          top={-70}
          show={{ ...player, look: 'figure' }}
        />
        <image src={icon('bust-in-silhouette', 80)} show={{ null: ['nobody yet', 'not known yet'] }} />
        <image
          src={rankMedal(0, 50)}
          left={-24}
          top={-10}
          on={pageLooks('rank', ranks, (_, i) => ({ src: rankMedal(i, 50) }))}
        />
      </stack>
      <column live grow={1} justify="center" alignSelf="stretch">
        <row live justify="center" gap={2} alignSelf="stretch" height={30} show={player}>
          <ItemGender name="item_gender" />
          <Body name="txt_name" sample="小火龙勇士" size={20} />
        </row>
        <Note
          name="txt_sociaty"
          sample="[星辰]"
          size={18}
          align="center"
          alignSelf="stretch"
          height={26}
          show={{ ...player, has_sociaty: 'guild' }}
        />
        <row live justify="center" gap={4} alignSelf="stretch" height={36} show={player}>
          <loader name="loader_level" width={34} height={34} sample={icon('trophy', 34)} />
          <Body name="txt_score" sample="1286" size={24} />
        </row>
        <Note
          name="txt_series_win"
          sample={['12 连胜', '12 wins in a row']}
          size={18}
          align="center"
          alignSelf="stretch"
          height={26}
          show={{ ...player, series_win: 'shown' }}
        />
      </column>
    </column>
    <Note
      text="goldLeague_word_4"
      align="center"
      left={8}
      right={8}
      bottom={40}
      height={40}
      show={{ null: 'nobody yet' }}
    />
  </>,
)
