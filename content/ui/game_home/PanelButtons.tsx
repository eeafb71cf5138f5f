import { component, type Label } from '#views'
import { strip } from '../../art/frames'
import { whole } from '../../skeletons/portrait'
import { homeBars } from '../theme/home'
import { ButtonHomeTab } from './ButtonHomeTab'
import { ButtonHomeTabLocked } from './ButtonHomeTabLocked'

interface Tab {
  page: string
  name: string
  title: Label
  picture: string
  /** Its controller, and the button that stands in for it while it is locked. */
  lock?: [controller: string, standIn: string]
}

const tabs: Tab[] = [
  { page: 'shop', name: 'btn_shop', title: ['商店', 'Shop'], picture: 'shopping-bags' },
  { page: 'heroes', name: 'btn_heros', title: ['英雄', 'Heroes'], picture: 'man-superhero' },
  { page: 'home page', name: 'btn_pvp', title: ['战斗', 'Battle'], picture: 'castle' },
  {
    page: 'activities',
    name: 'btn_activity',
    title: ['玩法', 'Modes'],
    picture: 'circus-tent',
    lock: ['unopen_activity', 'btn_null_activity'],
  },
  {
    page: 'patrol',
    name: 'btn_team',
    title: ['巡逻', 'Patrol'],
    picture: 'compass',
    lock: ['unopen_farm', 'btn_null_farm'],
  },
  {
    page: 'guild',
    name: 'btn_union',
    title: ['公会', 'Guild'],
    picture: 'shield',
    lock: ['union_open', 'btn_null_union'],
  },
]

/** Bottom bar with the six tabs. */
export const PanelButtons = component(
  {
    width: 640,
    height: homeBars.bottom,
    controllers: {
      control_main_btn: ['no tab', ...tabs.map(tab => tab.page)],
      unopen_activity: ['open', 'locked'],
      unopen_farm: ['open', 'locked'],
      union_open: ['locked', 'open'],
    },
    sample: { pages: { control_main_btn: 'home page' } },
  },
  <>
    <image fill src={strip('bottom')} />
    <row live fill justify="center">
      {tabs.map(({ page, name, title, picture, lock }) => {
        const look = { title, icon: whole(picture, 84) }
        return (
          <>
            <ButtonHomeTab
              name={name}
              {...look}
              tab={['control_main_btn', page]}
              show={lock && { [lock[0]]: 'open' }}
            />
            {lock && <ButtonHomeTabLocked name={lock[1]} {...look} show={{ [lock[0]]: 'locked' }} />}
          </>
        )
      })}
    </row>
  </>,
)
