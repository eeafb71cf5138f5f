import { component } from '#views'
import { rays } from '../../art/backgrounds'
import { roundButton } from '../../art/frames'
import { icon } from '../../art/icons'
import { mark, qualityMark } from '../../art/marks'
import { lighter } from '../../art/svg'
import { type Quality, theme } from '../../theme'
import { ItemFightValueLeft } from '../basic_component/ItemFightValueLeft'
import { ItemGender } from '../basic_component/ItemGender'
import { Amount } from '../theme/Amount'
import { TabList } from '../theme/lists'
import { Page } from '../theme/Page'
import { byQuality, pageLooks, qualities } from '../theme/pages'
import { Caption, Title } from '../theme/texts'
import { stage, stageLight } from './art'
import { ItemHeroFigure } from './ItemHeroFigure'
import { ItemHeroInfoSkin } from './ItemHeroInfoSkin'
import { ItemHeroInfoUpGrade } from './ItemHeroInfoUpGrade'
import { ItemTabRoom } from './ItemTabRoom'

const own = { show_money: 'own' }
/** White things in the colour of the hero's quality, or lighter by a share. */
const inItsColour = (share: number) =>
  pageLooks('quality', qualities, quality => ({ color: lighter(theme.quality[quality as Quality], share) }))

/** All about one hero. */
export const ViewHeroCultivateNewInfo = component(
  { width: 640, height: 1136, controllers: { quality: qualities, show_money: ['own', 'preview'] } },
  <Page
    title="hero_page_tab_heroes"
    gap={10}
    head={
      <row live gap={12} width={342} justify="end">
        <Amount held text="txt_stone_count" icon="stone_icon" sample="500" width={140} show={own} />
        <Amount held text="txt_coin_count" icon="coin_icon" sample="500,000" width={190} show={own} />
      </row>
    }
  >
    <row gap={16} grow={1}>
      <image left={-16} right={-16} top={-16} bottom={-130} src={stageLight} on={inItsColour(0)} />
      {/* As high as on a short screen: on longer ones the hero stays beside the words. */}
      <stack width={270} height={306}>
        <image center="x" bottom={-110} src={rays(theme.colours.white, 200)} width={540} height={540} />
        <image center="x" bottom={-14} src={stage} on={inItsColour(0.45)} />
        <ItemHeroFigure name="item_figure" center="x" bottom={20} pages={{ light: 'off' }} />
      </stack>
      <column grow={1} gap={8}>
        <row live gap={8} height={54}>
          <Title name="txt_name" sample="Fire Wizard" align={undefined} height={54} />
          <ItemGender name="item_gender" />
        </row>
        <row live gap={8} height={44}>
          <image
            src={qualityMark('blue', 34)}
            on={byQuality(qualities, 'quality', quality => qualityMark(quality, 34))}
          />
          <Caption name="txt_quality" sample="Legend" size={24} />
          <Caption name="txt_level" sample="Lv.12" size={30} margin={[0, 0, 0, 8]} />
        </row>
        <stack height={36} align="stretch">
          <row live gap={6} fill>
            <loader name="loader_professional" width={34} height={34} sample={icon('shield', 34)} />
            <Caption name="txt_professional" sample="Support" size={22} />
            <loader name="loader_elem" width={34} height={34} sample={icon('fire', 34)} />
            <stack width={32} height={32}>
              <image center src={roundButton('blue', 30)} />
              <image center src={mark('info', 18)} margin={[0, 0, 3, 0]} />
            </stack>
          </row>
          <graph name="btn_professional" left={0} right={0} top={-12} bottom={-12} opacity={0} />
        </stack>
        <Caption
          name="txt_rates"
          sample={['合作 S   对战 A', 'Co-op S   Versus A']}
          size={20}
          align={undefined}
          height={28}
        />
        <ItemFightValueLeft name="itemFightValue" alignSelf="start" />
        <Caption name="txt_element_word" sample="Fire damage +9%" size={22} align={undefined} height={32} />
      </column>
    </row>
    <stack height={600}>
      <ItemHeroInfoUpGrade name="item_grade" fill />
      <ItemHeroInfoSkin name="item_skin" fill hidden />
      <ItemTabRoom name="room" fill />
    </stack>
    <TabList name="btn_list" titles={['hero_tab_growth', 'hero_tab_skins']} />
  </Page>,
)
