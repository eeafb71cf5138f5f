/*
 * Builds a reward tile as a square cell with a name below it. `endRewardTile` takes the text
 * component for that name, so the same tile can be made with another text style; the rest is
 * shared. `virtual` chooses which of two picture loaders is seen, and `type` brings in the rune
 * level picture or the equipment mark. When `max` is on 'limit reached', the count gives way to a
 * text at the bottom of the cell: `txt_box_max` for the two chest types, `txt_theme_max` for
 * medals. Both texts have the same place, so their conditions must not hold together.
 */
import { component } from '#views'
import { cellHighlight, plate } from '../../art/frames'
import { icon } from '../../art/icons'
import { star } from '../../art/marks'
import { theme } from '../../theme'
import { CellCount, CellPicture, QualityFrame } from '../theme/cells'
import { popIn } from '../theme/motion'
import { itemKinds, numbered, pageLooks, qualities } from '../theme/pages'
import { Caption, Count, Note } from '../theme/texts'
import { ItemEndRewardEquipType } from './ItemEndRewardEquipType'

/**
 * Used three times below: as pages of `rune_level_animontion` after 'none', as the condition that
 * shows the star, and as keys for its colour. 'none' is not in this list, so the star is hidden
 * there. The colour is picked by the index within this list, from zero: 'rune level 3' has index 2
 * and gets purple. The five colours must match the five levels in number and order; a sixth level
 * without a sixth colour would hand `star` an undefined tint. The rune slots have a list of their
 * own.
 */
const levels = numbered('rune level', 5)

/** One reward tile of the result screens: picture, name, count and marks. */
export const endRewardTile = (Name: typeof Note) =>
  component(
    {
      width: 112,
      height: 137,
      controllers: {
        virtual: ['real item', 'virtual item'],
        type: itemKinds,
        virtualID: ['none', 'free', 'score', 'medals', 'experience', 'free', 'free', 'stamina'],
        quality: qualities,
        icon_odds: ['hidden', 'large rune mark'],
        solt_bg_icon: ['none', ...numbered('rune slot', 5)],
        rune_level_animontion: ['none', ...levels],
        identifying: ['no mark', 'extra mark'],
        max: ['count shown', 'limit reached'],
        prize_tital: ['no title', 'bonus title'],
      },
      transitions: { show: popIn({ ms: 320 }) },
      sample: [
        { pages: { quality: 'blue' } },
        { pages: { virtual: 'virtual item', quality: 'purple', prize_tital: 'bonus title' } },
        {
          pages: {
            type: 'hero equipment',
            quality: 'orange',
            rune_level_animontion: 'rune level 3',
            identifying: 'extra mark',
          },
        },
        { pages: { type: 'chest', max: 'limit reached' } },
      ],
    },
    <column align="center" gap={3}>
      <stack width={theme.cell.size} height={theme.cell.size}>
        <QualityFrame pages={qualities} />
        <CellPicture name="loader_icon" sample={icon('scroll')} show={{ virtual: 'real item' }} />
        <CellPicture name="loader_virtual_icon" sample={icon('coin')} show={{ virtual: 'virtual item' }} />
        <image fill src={cellHighlight()} show={{ icon_odds: 'large rune mark' }} />
        <loader name="loader_level_icon" right={4} top={4} width={30} height={30} show={{ type: 'rune' }} />
        <ItemEndRewardEquipType
          name="item_equip_type"
          left={-4}
          top={-6}
          show={{ type: ['hero equipment', 'equipment material'] }}
        />
        <image
          src={star('gold', 26)}
          left={4}
          bottom={8}
          show={{ rune_level_animontion: levels }}
          on={pageLooks('rune_level_animontion', levels, (_, i) => ({
            src: star((['grey', 'blue', 'purple', 'gold', 'red'] as const)[i], 26),
          }))}
        />
        <CellCount show={{ max: 'count shown' }} />
        <stack left={-6} top={-10} show={{ prize_tital: 'bonus title' }}>
          <image fill src={plate('red')} />
          <Caption text={['加成', 'Bonus']} size={18} margin={[4, 8, 8, 8]} />
        </stack>
        <Caption
          text={['+', '+']}
          size={26}
          color={theme.tints.green[0]}
          right={6}
          top={0}
          show={{ identifying: 'extra mark' }}
        />
        <Count
          name="txt_box_max"
          sample={['宝箱已满', 'Chests full']}
          size={18}
          align="center"
          left={2}
          right={2}
          bottom={8}
          height={26}
          show={{ max: 'limit reached', type: ['chest', 'random chest'] }}
        />
        <Count
          name="txt_theme_max"
          sample={['已达上限', 'Limit reached']}
          size={18}
          align="center"
          left={2}
          right={2}
          bottom={8}
          height={26}
          show={{ max: 'limit reached', virtualID: 'medals' }}
        />
      </stack>
      <Name
        name="txt_name"
        sample={['金币', 'Gold']}
        size={18}
        align="center"
        valign={undefined}
        lineGap={-2}
        alignSelf="stretch"
        height={42}
      />
    </column>,
  )

/** On paper. */
export const ItemEndReward = endRewardTile(Note)
