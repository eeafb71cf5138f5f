import { component } from '#views'
import { icon } from '../../art/icons'
import { theme } from '../../theme'
import {
  besideFighter,
  Fighter,
  FighterLine,
  Medals,
  PlayerSide,
  resultPages,
  results,
  WornGem,
} from '../theme/results'
import { Caption, Count } from '../theme/texts'

const resound = { is_foreverResound: 'forever resound' }

/** How the battle ended for one player. */
export const ItemPvpEndResult = component(
  {
    width: 600,
    height: 200,
    controllers: {
      win_type: results,
      ...resultPages,
      is_foreverResound: ['ordinary battle', 'forever resound'],
    },
    sample: [
      {},
      {
        pages: {
          camp_type: 'other side',
          show_theme: 'medals count',
          show_medal: 'double-medal card in force',
          is_has_stone: 'gem shown',
          ...resound,
        },
      },
    ],
  },
  <>
    <PlayerSide />
    <image src={icon('trophy', 30)} left={246} top={58} />
    <Caption
      name="txt_score"
      sample="1286"
      size={24}
      align={undefined}
      left={280}
      top={56}
      width={90}
      height={34}
    />
    <graph name="itemResult" {...besideFighter} />
    <WornGem />
    <Fighter />
    <FighterLine>
      <Count text={['胜率', 'Win rate']} size={18} />
      <Caption name="txt_rate" sample="100%" size={24} color={theme.tints.gold[0]} />
    </FighterLine>
    <Medals />
    <row live left={16} top={-34} width={400} height={32} gap={8} show={resound}>
      <Count name="txt_union_name" sample={['守城人', 'Wardens']} />
      <Count text={['积分', 'Points']} />
      <Count name="txt_foreveResound_sorce" sample="1200" color={theme.tints.gold[0]} />
      <Count name="txt_foreveResound_addSorce" sample="+20" color={theme.tints.green[0]} />
    </row>
  </>,
)
