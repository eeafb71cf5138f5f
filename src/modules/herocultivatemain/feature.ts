import { showRewards } from '@/modules/gameItems/showRewards'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { DropType } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, isRefused, rewarded } from '@/modules/panels/replies'
import { RecieveHeroCultivate } from '@/modules/protocol/herocultivate'
import { RecieveMall } from '@/modules/protocol/mall'
import { RecieveRole } from '@/modules/protocol/role'
import { RecieveSuperAwakenSkillEquip } from '@/modules/protocol/superawakenskillequip'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { HeroEntry, openHeroInfo, withHeroPage, withInfo, withSkinPage } from './heroWays'
import { heroScenes } from './scenes'
import { heroOf } from './vos/heroLists'
import { VOHeroCultivateControl } from './vos/VOHeroCultivateControl'
import { VOHeroSkinControl } from './vos/VOHeroSkinControl'

export function plugIn(): void {
  const bag = VOItemControl.getInstance()
  const store = VOHeroCultivateControl.getInstance()
  const skins = VOHeroSkinControl.getInstance()

  HomeControl.getInstance().addTab(HomeTab.heroes, {
    scene: heroScenes.page,
    // The red point speaks of heroes, so it leads to them from any tab of their page.
    open: isLed =>
      withHeroPage(page => page.HeroCultivateMainControl.getInstance().openScene(isLed || store.hasNewHero)),
    fetchAhead: () => withHeroPage.whenIdle(page => page.HeroCultivateMainControl.getInstance()),
    redPoint: () => store.hasNewHero,
    changes: [[store, 'ADD_HERO']],
  })
  bag.on('ITEM_ARRIVING', store, store.markArrivals)

  game.canLevelUp = hero => hero instanceof VOItemHero && store.isHeroCultivateLvUp(hero.levelData)
  go.heroInfo = (item, entry) => {
    // Among prizes and on offer, a hero stands for the player's own as soon as they have it.
    const isGiven = item instanceof VOItemHero && entry !== HeroEntry.preview
    const hero = isGiven ? item : heroOf(item.baseData.id)
    if (hero) openHeroInfo(hero, entry)
  }
  go.heroSkin = ({ baseData }) =>
    withSkinPage(page => page.HeroSkinPageControl.getInstance().openHeroSkinPage(baseData.id))

  // What has changed comes before each reply, in the syncs of items and arrays.
  RecieveHeroCultivate.handle({
    __sc__p_role_battlearraysetdefine: confirmed(),
    __sc__p_role_battlearrayup: confirmed(),
    __sc__p_role_battlearraydown: confirmed(),
    __sc__p_role_battlearraychange: confirmed(),
    __sc__p_role_herolevelup(reply) {
      if (isRefused(reply)) MeControl.getInstance().stopDelayRefreshData()
      else withInfo(panel => panel.HeroCultivateLvUpControl.getInstance().openHeroUpLvPanel())
    },
    __sc__p_role_mythherocall: confirmed(() =>
      showRewards([{ dropType: DropType.item, dropID: store.role.calledHero, dropNum: 1 }]),
    ),
  })
  RecieveSuperAwakenSkillEquip.handle({
    __sc__p_role_itemheroskilllevelup: confirmed('super_skill_levelled'),
    __sc__p_role_equipitemheroskill: confirmed(),
  })
  RecieveRole.handle({ __sc__p_role_itemheroskinup: confirmed() })
  RecieveMall.handle({
    __sc__p_role_syncitemheroskindecomposedata: confirmed(({ decompateData }) => {
      skins.m_resolveData = decompateData.values
    }),
    __sc__p_role_receiveitemheroskindecomposeprize: rewarded({ first: () => skins.requestResolveData() }),
  })
}
