import { component } from '#views'
import { ButtonAd } from '../basic_component/ButtonAd'
import { ButtonMain } from '../basic_component/ButtonMain'
import { Host } from '../theme/Host'
import { Foot } from '../theme/Page'
import { Panel } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** Speeds a crop up for a video or a share. */
export const ViewFarmSpeedUp = component(
  { width: 560, height: 520, controllers: { state: ['video', 'share'] } },
  <Panel fill title={['加速', 'Speed up']} tint="green">
    <column live grow={1} justify="center" align="center" gap={10}>
      <Host hero="rabbit" thing="high-voltage" height={150} />
      <Heading
        name="txt_title_1"
        width={500}
        align="center"
        sample={['成熟时间减少2小时', 'Ripens 2 hours sooner']}
        show={{ state: 'video' }}
      />
      <Note
        name="txt_title_2"
        width={500}
        align="center"
        sample={['每块土地每日可加速3次', '3 times a day for each land']}
        show={{ state: 'video' }}
      />
      <Heading
        width={500}
        align="center"
        text={['分享给好友，立即成熟', 'Share to ripen it right away']}
        show={{ state: 'share' }}
      />
    </column>
    <Foot live>
      <ButtonAd name="btn_ad" title={['免费', 'Free']} width={260} show={{ state: 'video' }} />
      <ButtonMain name="btn_share" title={['分享', 'Share']} width={260} show={{ state: 'share' }} />
    </Foot>
  </Panel>,
)
