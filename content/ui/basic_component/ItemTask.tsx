import { type CommonProps, component, type PageLook } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import { ClaimButton, claimLooks, paleWhenClaimed } from '../theme/cells'
import { DropList } from '../theme/lists'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'
import { ButtonAd } from './ButtonAd'
import { ButtonSecond } from './ButtonSecond'
import { ProgressCommon } from './ProgressCommon'

const ways = ['none', 'leads somewhere', 'comes later', 'too late', 'not bought', 'by video'] as const
const payable = ways.filter(way => way !== 'not bought' && way !== 'by video')

const BUTTON = 136
const GAP = 8
const GAP_OF_BUTTON = 12
const CELL = theme.cell.size + GAP

/**
 * Where the prizes stand, and how much further right than beside one of them the words begin. Three leave room for words only
 * while there is no button. More stand below the words, and code makes the row higher.
 */
const starts = { one: 0, two: CELL, three: 2 * CELL, below: -CELL, none: -CELL }
type Place = keyof typeof starts
const places = Object.keys(starts) as Place[]
const beside = ['one', 'two', 'three'] as const
/** While there is no button, the words have its room. */
const wide = (place: Place) => `${place}, no button` as const
const both = (place: Place) => [place, wide(place)]

/** The words begin where the prizes end, and end where the button begins. */
const besidePrizes: CommonProps['on'] = {
  prizes: Object.fromEntries(
    places.flatMap(place => {
      const x = starts[place]
      const look = (more: number): PageLook => ({ move: [x, 0], extend: [more - x, 0] })
      return [
        [place, look(0)],
        [wide(place), look(GAP_OF_BUTTON + BUTTON)],
      ]
    }),
  ),
}
const asWideAsPrizes: CommonProps['on'] = {
  prizes: Object.fromEntries(
    beside.flatMap(place => both(place).map(page => [page, { extend: [starts[place], 0] }])),
  ),
}

/**
 * A goal: its prizes, what to do over how far it is, and one button. One that comes later shows no count: what was done
 * before its turn counts as well, but only the server knows it.
 */
export const ItemTask = component(
  {
    width: 540,
    height: 124,
    controllers: {
      state: ['open', 'can be claimed', 'claimed'],
      way: ways,
      prizes: [...places, ...places.map(wide)],
    },
    sample: [
      { pages: { prizes: 'one, no button' } },
      { pages: { way: 'leads somewhere', prizes: 'two' } },
      { pages: { way: 'comes later' } },
      { pages: { way: 'too late' } },
      { pages: { state: 'can be claimed' } },
      { pages: { state: 'can be claimed', way: 'not bought' } },
      { pages: { state: 'can be claimed', way: 'by video' } },
      { pages: { state: 'claimed' } },
    ],
  },
  <Card row fill gap={GAP_OF_BUTTON} padding={[10, 16, 16, 16]} looks={claimLooks}>
    <image fill src={card('dull')} show={{ state: 'open', way: 'comes later' }} />
    <image fill src={card()} show={{ state: 'can be claimed', way: ['not bought', 'by video'] }} />
    <DropList
      gap={GAP}
      width={theme.cell.size}
      sample={1}
      show={{ prizes: beside.flatMap(both) }}
      on={{ ...paleWhenClaimed, ...asWideAsPrizes }}
    />
    <column live grow={1} gap={4} justify="center">
      <Heading
        name="txt_title"
        sample={['赢得 3 场对战', 'Win 3 versus battles']}
        size={24}
        most={56}
        on={besidePrizes}
      />
      <Note name="txt_note" sample="" size={20} on={besidePrizes} />
      <row height={30} show={{ state: 'open', way: ['none', 'leads somewhere', 'too late'] }}>
        <ProgressCommon
          name="progress_task"
          grow={1}
          height={30}
          sample={{ title: '2/3' }}
          on={besidePrizes}
        />
      </row>
      <DropList
        name="list_below"
        gap={GAP}
        sample={0}
        show={{ prizes: both('below') }}
        on={{ ...paleWhenClaimed, ...besidePrizes }}
      />
    </column>
    <stack width={BUTTON}>
      <ButtonSecond
        name="btn_goto"
        title="common_tips_goto"
        width={BUTTON}
        show={{ state: 'open', way: 'leads somewhere' }}
      />
      <image src={icon('locked', 56)} show={{ state: 'open', way: 'comes later' }} />
      <Note text="final_prize_missed" align="center" show={{ state: 'open', way: 'too late' }} />
      <ClaimButton width={BUTTON} show={{ state: 'can be claimed', way: payable }} />
      <ButtonAd
        name="btn_ad"
        title={['再领', 'Again']}
        width={BUTTON}
        show={{ state: 'can be claimed', way: 'by video' }}
      />
      <image
        name="btn_locked"
        src={icon('locked', 56)}
        show={{ state: 'can be claimed', way: 'not bought' }}
      />
    </stack>
    <image name="img_star" left={-4} top={-10} src={icon('glowing-star', 34)} hidden />
  </Card>,
)
