/*
 * Describes the node paths of the club screens and of the row prefabs shown with them. Groups of
 * names are put under a parent path with the helper below, and its result can be passed on as
 * names to a further call. The two forms that edit and create a club share one set of fields, and
 * the rows share a person or a club list.
 */
import type { Contracts } from '..';
import { below } from '../below';

/**
 * Called with no names it gives the three buttons that prefab_clubDetail needs; prefab_club passes
 * five more and gets eight.
 */
const menu = (...more: string[]) => below('grid/btnList', 'btnInfo', 'btnFriend', 'btnChat', ...more);
/**
 * Points at the selected mark inside each choice, such as btnAnyone/selected, which rules then
 * places under window.
 */
const choices = ['btnAnyone', 'btnApproval', 'btnNoLimit', 'btnLimit'].map(name => `${name}/selected`);
const rules = below('window', 'editName', 'nameCover', 'btnRandom', 'editPower', ...choices);
/**
 * The shared start of the rows about a member or a line.
 */
const person = ['head', 'name', 'power'];
/**
 * The shared start of the rows that present a club.
 */
const club = ['flag', 'name', 'power', 'members'];

/** Nodes that the club's screens look up without their view, and tutorials in them. */
export const contracts: Contracts = {
  unionteam: {
    'view/prefab_club': [
      'botBg/content1/btnMember',
      ...menu('btnTransfer', 'btnAppoint', 'btnDemote', 'btnKick', 'btnImpeach'),
    ],
    'view/prefab_club_member': [
      'pos',
      'btnAdd',
      ...below('content', 'head', 'name', 'point', 'lv', 'cap', 'vice', 'online', 'offline'),
    ],
    'view/prefab_clubDetail': menu(),
    'view/prefab_editClub': [...rules, 'window/flag', 'window/btnSave'],
    'view/prefab_createTeam': [
      ...rules,
      ...below('window', 'editNotice', 'noticeCover', 'vip/txt', 'vipTip', 'btnCreate'),
    ],
    'node/prefab_agreeNode': [...person, 'btnAccept', 'btnRefuse'],
    'node/prefab_inviteNode': [...person, 'online', 'btnInvite/txt'],
    'node/prefab_lineDetail': [...person, 'lv', 'position'],
    'node/prefab_applyNode': [...club, 'condition', 'needsApproval', 'btnJoin/txt'],
    'node/prefab_inviteLineNode': [...club, 'inviter', 'btnAgree', 'btnRefuse'],
    'node/prefab_rentLine': [
      'title/txt',
      'places/place5/btnAdd',
      ...below('places/place5/listing', 'card', 'replace', 'owner', 'btn', 'cancel'),
    ],
    'node/prefab_roleCard_rent': ['foot', 'mask', 'same', 'weaker', 'listed'],
  },
};
