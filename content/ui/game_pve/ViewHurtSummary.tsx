import { type CommonProps, component, type TextProps } from '#views'
import { banner } from '../../art/frames'
import { icon } from '../../art/icons'
import { type Tint, theme } from '../../theme'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { results } from '../theme/results'
import { Caption } from '../theme/texts'
import { ItemHeroHurtSummary } from './ItemHeroHurtSummary'

const modes = ['versus', 'co-op, the totals are shares'] as const

interface SideProps extends Pick<TextProps, 'text' | 'on'>, Pick<CommonProps, 'show'> {
  rows: string
  total: string
  tint: Tint
  /** The page of `me_isWin` on which this side has won. */
  wins: (typeof results)[number]
}

const Side = ({ rows, total, tint, wins, show, ...title }: SideProps) => (
  <column width={274} gap={6} show={show}>
    <column height={100} padding={[10, 16, 16, 16]} margin={[0, 0, 6, 0]}>
      <image fill src={banner(tint)} />
      <Caption size={22} height={30} {...title} />
      <Caption name={total} sample="12,480,300" size={32} color={theme.tints.gold[0]} height={42} />
      <image
        src={icon('crown', 52)}
        left={-10}
        top={-20}
        rotation={-20}
        show={{ me_isWin: wins, battle_type: modes[0] }}
      />
    </column>
    {[0, 1, 2, 3, 4].map(place => (
      <ItemHeroHurtSummary name={`${rows}_${place}`} />
    ))}
  </column>
)

/** The damage of both sides' heroes. */
export const ViewHurtSummary = component(
  {
    width: 608,
    height: 840,
    controllers: { battle_type: modes, me_isWin: results, other_side: ['there', 'nobody'] },
    sample: [
      {},
      { pages: { battle_type: modes[1] } },
      { pages: { battle_type: modes[1], other_side: 'nobody' } },
    ],
  },
  <Panel fill titleName="txt_title" sample="pvpend_damage" padding={[24, 20, 12, 20]} gap={12}>
    <row live gap={12} justify="center" align="start" grow={1}>
      <Side rows="my" total="me_hurt_num" tint="blue" wins="won" text={['我', 'You']} />
      <Side
        rows="other"
        total="other_hurt_num"
        tint="navy"
        wins="lost"
        show={{ other_side: 'there' }}
        text={['对手', 'Rival']}
        on={{ battle_type: { [modes[1]]: { text: ['队友', 'Partner'] } } }}
      />
    </row>
    <Foot>
      <ButtonMain name="btn_ensure" title="common_ensure" width={260} />
    </Foot>
  </Panel>,
)
