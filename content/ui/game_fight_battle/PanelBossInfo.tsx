import { component } from '#views'
import { bubble } from '../../art/frames'
import { icon } from '../../art/icons'
import { pointer } from '../../art/marks'
import { title } from '../../art/titles'
import { Body } from '../theme/texts'

/** The coming boss: its name, and what it does. */
export const PanelBossInfo = component(
  { width: 560, height: 176 },
  <row padding={[12, 20, 14, 16]} gap={14}>
    <image fill src={bubble('light')} />
    <image src={pointer('up')} right={142} top={-15} />
    <loader name="loader_icon" width={120} height={120} sample={icon('ogre', 120)} />
    <column grow={1}>
      <loader name="loader_name" width={320} height={52} sample={title('巨魔酋长', 48)} />
      <Body name="txt_info" sample="boss_info_303" size={23} align="center" width={388} height={96} />
    </column>
  </row>,
)
