import { component } from '#views'
import { theme } from '../../theme'
import { EndButtons, endPages, endStart, RewardCard } from '../theme/endings'
import { Backdrop } from '../theme/Page'
import { Caption, Quiet, Title } from '../theme/texts'
import { ItemPvpEndBanner } from './ItemPvpEndBanner'
import { ItemPvpEndGoldeLeagueResult } from './ItemPvpEndGoldeLeagueResult'

/** The end of a league battle: the points, both results, the rewards. */
export const ViewPvpEndGoldLeague = component(
  {
    ...theme.stage,
    clip: true,
    controllers: { ...endPages, change: ['gain', 'loss'] },
    transitions: { start: endStart('result_other', 'result_me', 'list_reward') },
  },
  <>
    <Backdrop name="night" />
    <column center width={600} height={1136} padding={[4, 0, 130, 0]} gap={10} justify="between">
      <ItemPvpEndBanner name="item_banner" />
      <row live justify="center" gap={12} height={80}>
        <Caption text="goldLeague_word_11" size={30} />
        <Title name="txt_score" sample="240" size={60} />
        <Caption
          name="txt_add"
          sample="+20"
          size={38}
          color={theme.tints.green[0]}
          on={{ change: { loss: { color: theme.tints.red[0] } } }}
        />
        <Caption name="txt_score_add" sample="+4" size={38} color={theme.tints.gold[0]} />
      </row>
      <ItemPvpEndGoldeLeagueResult name="result_other" pages={{ camp_type: 'other side' }} />
      <ItemPvpEndGoldeLeagueResult name="result_me" />
      <Quiet name="text_other_show_id" sample="ID: 10482913" size={18} align="center" height={26} />
      <RewardCard />
      <EndButtons />
    </column>
  </>,
)
