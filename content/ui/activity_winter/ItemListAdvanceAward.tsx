import { component } from '#views'
import { card, roundButton } from '../../art/frames'
import { theme } from '../../theme'
import { ButtonAdd } from '../basic_component/ButtonAdd'
import { DropList } from '../theme/lists'
import { Caption } from '../theme/texts'
import { freeAlone, trackPages } from '../theme/tracks'
import { ItemReward } from './ItemReward'
import { LEVEL_HEIGHT, TRACK } from './sizes'

const rewards = { of: ItemReward, align: 'center', scroll: false, gap: 14, sample: 1 } as const

const alone = freeAlone(175)

/** One level of the pass: its number, its free reward and its advanced ones. */
export const ItemListAdvanceAward = component(
  {
    width: 608,
    height: LEVEL_HEIGHT,
    controllers: {
      stateCondition: ['reached', 'next', 'locked', 'milestone'],
      tracks: trackPages,
    },
  },
  <row fill padding={[0, 0, 8, 0]}>
    <image
      fill
      src={card('dull')}
      on={{
        stateCondition: {
          reached: { src: card() },
          next: { src: card('lit') },
          milestone: { src: card('warm') },
        },
      }}
    />
    <graph
      left={TRACK.level + TRACK.free}
      right={10}
      top={7}
      bottom={15}
      radius={14}
      color={theme.tints.gold[0]}
      opacity={0.45}
      show={{ tracks: 'both' }}
    />
    <stack width={TRACK.level} on={alone}>
      <image
        src={roundButton('grey', 68)}
        on={{
          stateCondition: {
            reached: { src: roundButton('blue', 68) },
            milestone: { src: roundButton('purple', 68) },
          },
        }}
      />
      <Caption name="text_level" sample="20" size={30} width={56} height={44} margin={[0, 0, 6, 0]} />
    </stack>
    <DropList name="list_itemReward" width={TRACK.free} {...rewards} on={alone} />
    <DropList name="list_itemAdvaceReward" grow={1} {...rewards} show={{ tracks: 'both' }} />
    <ButtonAdd name="btn_level_up" left={95} top={28} show={{ stateCondition: 'next' }} on={alone} />
  </row>,
)
