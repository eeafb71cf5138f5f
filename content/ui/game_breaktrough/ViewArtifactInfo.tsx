import { component } from '#views'
import { glow } from '../../art/backgrounds'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Card, Panel } from '../theme/Panel'
import { Body, Heading, Note } from '../theme/texts'
import { ItemWeapon } from './ItemWeapon'

/** One artifact, and what it does. */
export const ViewArtifactInfo = component(
  { controllers: { page_type: ['info', 'level up'] } },
  <Panel tint="purple" titleName="txt_title" sample={['统帅王冠', "Marshal's Crown"]}>
    <stack height={150}>
      <image center src={glow()} width={220} height={220} />
      <ItemWeapon name="item_weapon" center touchable={false} />
    </stack>
    <Card gap={6} padding={[14, 20, 20, 20]}>
      <row gap={10} height={40}>
        <loader name="loader_job" width={36} height={36} sample={icon('crown', 36)} />
        <Note name="txt_state" text="roguelike_word_equip_state" grow={1} height={36} />
      </row>
      <Heading name="txt_info" sample={['战士攻击 +10%', 'Warriors: +10% attack']} height={40} />
      <Body name="txt_detail" sample="trial_artifact_source" size={22} height={64} />
    </Card>
    <stack height={76}>
      <ButtonMain name="btn_confirm" title="common_ensure" width={260} show={{ page_type: 'info' }} />
      <ButtonMain name="btn_uplevel" width={360} show={{ page_type: 'level up' }} />
    </stack>
  </Panel>,
)
