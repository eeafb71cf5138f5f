import { type BoxProps, type ComponentSource, component, type Label } from '#views'
import { icon } from '../../art/icons'
import { ButtonSecond } from '../basic_component/ButtonSecond'
import { ButtonAgree } from '../game_union/ButtonAgree'
import { ButtonRefuse } from '../game_union/ButtonRefuse'
import { Field } from './Field'
import { homeBars } from './home'
import { Empty } from './lists'
import { Foot } from './Page'
import { Panel } from './Panel'
import { Body } from './texts'

/** How much of the screen home's bars and the guild's own bar cover. A tab's page stands between them. */
export const guildBars = { top: homeBars.top + 190, bottom: homeBars.bottom + 14 } as const

/** The room of a tab's page. */
export const TabArea = ({ children, gap = 12, ...box }: BoxProps) => (
  <column left={16} right={16} top={guildBars.top} bottom={guildBars.bottom} gap={gap} {...box}>
    {children}
  </column>
)

/** A picture and a number, on paper. */
export const Figure = ({
  picture,
  name,
  sample,
  width = 130,
}: {
  picture: string
  name: string
  sample: string
  width?: number
}) => (
  <row gap={6}>
    <image src={icon(picture, 30)} />
    <Body name={name} sample={sample} size={23} width={width - 36} height={32} />
  </row>
)

export const SearchRow = () => (
  <row gap={10}>
    <Field name="text_input" prompt="union_input_unionID" grow={1} size={26} />
    <ButtonSecond
      name="btn_check"
      icon={icon('magnifying-glass-tilted-left', 42)}
      width={110}
      sample={{ title: '' }}
    />
  </row>
)

export const YesOrNo = () => (
  <>
    <ButtonRefuse name="btn_refuse" />
    <ButtonAgree name="btn_agree" />
  </>
)

/** A dialog of requests that wait for a yes or a no. */
export const answerList = (title: Label, row: ComponentSource, nothing: Label): ComponentSource =>
  component(
    { width: 590, height: 800, controllers: { state: ['none', 'some'] } },
    <Panel fill title={title}>
      <list name="list" of={row} grow={1} gap={10} align="center" selection="none" sample={3} />
      <Foot show={{ state: 'some' }}>
        <ButtonSecond name="btn_del_apply" title={['全部拒绝', 'Decline all']} width={280} />
      </Foot>
      <Empty picture="open-mailbox-with-lowered-flag" text={nothing} show={{ state: 'none' }} />
    </Panel>,
  )
