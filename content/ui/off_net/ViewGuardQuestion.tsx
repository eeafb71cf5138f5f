import { component } from '#views'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { Host } from '../theme/Host'
import { Panel } from '../theme/Panel'
import { Sentences } from '../theme/texts'

const asked = { state: 'question' }

/** The guard at the gate asks a question. A tap on an option answers it. */
export const ViewGuardQuestion = component(
  { controllers: { state: ['question', 'failed'] } },
  <Panel titleName="txt_title" sample={['答题领100金币', 'Quick quiz for 100 gold']}>
    <column align="center" gap={16}>
      <Host hero="dog" thing="coin" height={150} />
      <stack width={500} height={310}>
        <Sentences
          name="txt_question"
          sample="guard_question_1"
          most={110}
          width={500}
          left={0}
          top={0}
          show={asked}
        />
        <list
          name="list_option"
          of={ButtonSecond}
          layout="grid"
          gap={14}
          align="center"
          selection="none"
          left={0}
          right={0}
          top={124}
          bottom={0}
          sample={4}
          show={asked}
        />
        <Sentences
          text={['答错太多次了。休息一下再来吧。', 'Too many wrong answers. Take a breath and try again.']}
          width={500}
          center
          show={{ state: 'failed' }}
        />
      </stack>
    </column>
  </Panel>,
)
