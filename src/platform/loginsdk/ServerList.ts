import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { TableView } from '../../widgets/tables/TableView';
import { TableView3 } from '../../widgets/tables/TableView3';
import type { ServerSource } from '../entry/ServerListClient';
import { type ServerRecord, ServerStatus } from '../entry/ServerRecord';
import { LoginWindow } from './LoginWindow';
import { markTab } from './markTab';
import { ServerListModel } from './ServerListModel';
import { showMark } from './serverMark';

const ROW_HEIGHT = 91;
/** Servers of a merged group stand in pairs below its row. */
const MEMBERS_HEIGHT = 58;
const MEMBERS_MARGIN = 8;
const MERGED = 2;
const FIRST_SEASON = 'S1';

const membersOf = ({ serverType, mergeServers }: ServerRecord): ServerRecord[] | undefined =>
  Number(serverType) === MERGED ? mergeServers : undefined;

/** The choice of a server: zones at the left, their servers at the right. */
export class ServerList extends LoginWindow {
  protected readonly model: ServerListModel;
  private leftTabelView!: TableView3;
  private rightTableView!: TableView;
  /** The merged group whose servers are shown. */
  private unfoldServerId: string | number = '';
  /** The tab that was pressed last. Its servers may still be on their way. */
  private wantedZoneId = '';

  constructor(
    root: BaseView,
    private readonly servers: ServerSource,
    protected readonly onPick: (server: ServerRecord) => void,
  ) {
    super(root, 'serverList', 'prefab_server_window', ['prefab_server_left_node', 'prefab_server_right_node']);
    this.model = new ServerListModel(servers);
  }

  open(): void {
    this.show();
  }

  protected override init(ui: Node, [tab, row]: Prefab[]): void {
    const { root } = this;
    this.leftTabelView = root.findComponent('window/left/tableview', TableView3, ui)!;
    this.rightTableView = root.findComponent('window/right/tableview', TableView, ui)!;
    this.leftTabelView.init(0, tab, (cell, index) => this.updateLeftNode(cell, index));
    this.rightTableView.init(
      0,
      row,
      (cell, index) => this.updateRightNode(cell, index),
      index => this.getUnfoldItemHeight(index),
    );
  }

  protected override update(): void {
    this.model.init();
    this.onClickZone(this.model.currZoneId);
  }

  protected pick(server: ServerRecord): void {
    this.close();
    this.onPick(server);
  }

  private onClickZone(zoneId: string): void {
    this.wantedZoneId = zoneId;
    const show = () => {
      if (this.wantedZoneId === zoneId) this.showZone(zoneId);
    };
    if (this.model.isKnown(zoneId)) show();
    else void this.servers.getZoneServerInfo(zoneId, show);
  }

  private showZone(zoneId: string): void {
    const { model } = this;
    model.choose(zoneId);
    this.unfoldServerId ||= model.currServerList.find(membersOf)?.serverId ?? '';
    this.leftTabelView.reload(model.zoneList.length);
    this.updateRightTabelView();
    this.rightTableView.scrollToTop(0);
  }

  private updateRightTabelView(): void {
    this.rightTableView.reload(this.model.currServerList.length);
  }

  private updateLeftNode(cell: Node, index: number): void {
    const { zoneId, zoneName } = this.model.zoneList[index];
    markTab(cell, zoneName, zoneId === this.model.currZoneId);
    this.root.onClickNode(cell, () => this.onClickZone(zoneId));
  }

  private updateRightNode(cell: Node, index: number): void {
    const { root, servers } = this;
    const server = this.model.currServerList[index];
    const members = membersOf(server);
    const isUnfolded = this.isUnfolded(server);
    const { serverName, gameSeason } = server;
    const season = gameSeason && gameSeason !== FIRST_SEASON ? `(${gameSeason})` : '';
    root.setLabel(cell.find('label_name'), serverName + season);
    this.updateStatus(cell, server);
    this.updateRoleInfo(cell, server);
    cell.find('icon_arrow_unfold')!.active = isUnfolded;
    cell.find('icon_arrow_hide')!.active = !!members && !isUnfolded;
    cell.find('icon_cur')!.active = !members && String(server.serverId) === String(servers.selectServer?.serverId);
    cell.find('childServers')!.active = isUnfolded;
    if (isUnfolded) this.unfoldItem(server, cell);
    root.onClickNode(cell, () => this.onClickServer(server));
  }

  private updateStatus(row: Node, { statusValue }: ServerRecord): void {
    row.find('sprite_recommend')!.active = statusValue === ServerStatus.recommended;
    showMark(this.root, row, statusValue);
  }

  private updateRoleInfo(row: Node, { serverId }: ServerRecord): void {
    const role = this.servers.myServerData.filter(mine => mine.serverId === serverId).at(-1)?.roleInfo;
    // The names of these two are the wrong way round.
    const [name, level] = ['label_rolelv', 'label_rolename'].map(path => row.find(path)!);
    name.active = level.active = !!role;
    if (!role) return;
    this.root.setLabel(name, role.playerName);
    this.root.setLabel(level, getText('text00011', role.playerLv));
  }

  private getUnfoldItemHeight(index: number): number {
    const server = this.model.currServerList[index];
    if (!this.isUnfolded(server)) return ROW_HEIGHT;
    return ROW_HEIGHT + MEMBERS_HEIGHT * Math.ceil(membersOf(server)!.length / 2) + MEMBERS_MARGIN;
  }

  private isUnfolded(server: ServerRecord): boolean {
    return !!membersOf(server) && server.serverId === this.unfoldServerId;
  }

  /** Shows the servers of a merged group, which share its machine. */
  private unfoldItem(group: ServerRecord, row: Node): void {
    const { ip, port, host, statusValue, gameSeason } = group;
    const members = membersOf(group)!;
    const list = row.find('childServers')!;
    while (list.children.length < members.length) list.addChild(this.newMember());
    for (const [index, node] of list.children.entries()) {
      const member = members[index];
      node.active = !!member;
      if (!member) continue;
      const server = { ...member, ip, port, host, statusValue, gameSeason };
      this.root.setLabel(node.find('label_name'), server.serverName);
      this.updateStatus(node, server);
      this.root.onClickNode(node, () => this.onClickServer(server));
    }
  }

  private newMember(): Node {
    return Prefab.copyOf(this.ui!.find('serverItem')!);
  }

  private onClickServer(server: ServerRecord): void {
    if (!membersOf(server)) return this.pick(server);
    this.unfoldServerId = server.serverId;
    this.updateRightTabelView();
  }
}
