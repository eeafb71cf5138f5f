import { hint } from '@/modules/hint/hint'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { HeroInfoChildEquipPage } from '../herocultivateinfo/infoChildPage/HeroInfoChildEquipPage'
import type { Team } from '../heroHooks'
import type { HeroPlug } from '../heroPlugs'
import { type buttonDrawings, buttonPicture } from './buttonDrawings'
import { HeroEquipBagControl } from './equip_bag/HeroEquipBagControl'
import { positionsOf, VoItemHeroEquipBagControl } from './vos/VoItemHeroEquipBagControl'
import { VoItemHeroEquipControl } from './vos/VoItemHeroEquipControl'

const store = () => VoItemHeroEquipControl.getInstance()
const bag = () => VoItemHeroEquipBagControl.getInstance()
const picture = (name: keyof typeof buttonDrawings) => () => buttonPicture(name)

/** At which a hero can wear anything. */
const firstLevel = ({ id }: VOItemHero): number => Math.min(...positionsOf(id).map(({ level }) => level))
const isTooLow = (hero: VOItemHero): boolean => hero.serverData.level < firstLevel(hero)
const isDressed = (heroes: Team['heroes']): boolean => heroes.some(hero => hero.wornPieces().length)

export default {
  infoTabs: {
    equip: {
      title: 'equip_tab',
      order: 10,
      part: hero => new HeroInfoChildEquipPage(hero),
      wanted: hero => hero.heroData?.hasEquip,
      mayOpen(hero) {
        if (isTooLow(hero)) hint('hero_equip_lock_tips', firstLevel(hero))
        return !isTooLow(hero)
      },
      isShut: isTooLow,
      redPoint: hero => store().getEquipRedPoint(hero),
    },
  },

  teamButtons: {
    btn_equip_up: {
      title: 'equip_team_wear',
      order: 50,
      icon: picture('wear'),
      // Beginners have no gear yet.
      wanted: ({ heroes }) => isDressed(heroes) || store().getTeamRedPoint(heroes),
      tap: ({ heroes }) => store().dealTeamEquipUpAndDown(heroes, 1),
      redPoint: ({ heroes }) => store().getTeamRedPoint(heroes),
    },
    btn_equip_bag: {
      title: 'equip_bag',
      order: 51,
      icon: picture('bag'),
      wanted: ({ fightType }) => !fightType,
      tap: () => HeroEquipBagControl.getInstance().scene.showScene(),
      redPoint: () => bag().m_addEquipBag,
    },
    btn_equip_down: {
      title: 'equip_team_strip',
      // It comes and goes with what is worn. Here it doesn't slip under a finger that goes on from "Equip all" to the gear
      // bag.
      order: 85,
      icon: picture('strip'),
      wanted: ({ heroes }) => isDressed(heroes),
      tap: ({ heroes }) => store().dealTeamEquipUpAndDown(heroes, 0),
    },
  },

  changes: () => [[bag(), 'NEW_EQUIP_CHANGE']],
} satisfies HeroPlug
