import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { plazaBuildings, UnionShopTag } from '../../../names/society/plaza';
import {
  shopDoor,
  UnionAbilityCaipiao,
  UnionAbilityPark,
  UnionAbilityShops,
  UnionAbilityUnion,
} from '../abilities/doors';
import { UnionAbilityCoffee } from '../abilities/UnionAbilityCoffee';
import { UnionAbilityDonate } from '../abilities/UnionAbilityDonate';
import { UnionAbilityNotice } from '../abilities/UnionAbilityNotice';
import { UnionAbilitySign } from '../abilities/UnionAbilitySign';
import { UnionAbilityStage } from '../abilities/UnionAbilityStage';
import type { Ability } from '../field/Ability';
import type { Building, BuildingRow } from '../field/Building';
import { rowsOf } from '../field/Building';
import type { UnionField } from './UnionField';

type PlazaAbility = new (field: UnionField, building: Building) => Ability<UnionField>;

const abilities: Partial<Record<string, PlazaAbility>> = {
  stage: UnionAbilityStage,
  caipiao: UnionAbilityCaipiao,
  coffee: UnionAbilityCoffee,
  notice: UnionAbilityNotice,
  park: UnionAbilityPark,
  union: UnionAbilityUnion,
  donate: UnionAbilityDonate,
  sign: UnionAbilitySign,
  shops: UnionAbilityShops,
  normalshop: shopDoor(FuncId.UnionNormalShop, UnionShopTag.normal),
  diamshop: shopDoor(FuncId.UnionDiamShop, UnionShopTag.diam),
  team: shopDoor(FuncId.UnionTeamShop, UnionShopTag.club),
};

/** The plaza's buildings with what each does. */
export const buildingRows = (field: UnionField): BuildingRow[] =>
  rowsOf('union', GameModule.Union, plazaBuildings, name => {
    const Kind = abilities[name];
    return { ability: Kind && (building => new Kind(field, building)) };
  });
