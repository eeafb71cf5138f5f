import { component } from '#views'
import { card } from '../../art/frames'
import { icon } from '../../art/icons'
import { ButtonMain } from '../basic_component/ButtonMain'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Card } from '../theme/Panel'
import { Heading, Note } from '../theme/texts'

/** A job that can be given. */
export const ItemUnionJob = component(
  { width: 540, height: 104, controllers: { type: ['free', 'held'] } },
  <Card fill row padding={[8, 16, 16, 18]} looks={{ type: { held: { src: card('lit') } } }}>
    <loader name="loader_job" width={48} height={48} sample={icon('crown', 48)} />
    <Heading name="txt_job" sample="sociaty_job_20" size={26} grow={1} height={40} />
    <Note name="txt_num" sample="1/2" width={50} height={30} />
    <stack>
      <ButtonMain name="btn_appoint" title="union_appoint" width={160} height={64} show={{ type: 'free' }} />
      <ButtonSecond name="btn_recall" title="union_recall" width={160} height={64} show={{ type: 'held' }} />
    </stack>
  </Card>,
)
