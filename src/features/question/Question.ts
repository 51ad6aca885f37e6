import { claim } from '../../common/claim/claim';
import { fillSlots } from '../../common/claim/fillSlots';
import { RecordList } from '../../common/screen/RecordList';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import { core } from '../../core/core';
import { Logger } from '../../core/log/Logger';
import { popMgr } from '../../core/view/popup/popMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { platform } from '../../engine/platform/current';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import type { RewardRecord } from '../../model/records/RewardRecord';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { TaskState } from '../../names/TaskState';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../../platform/sdk/SdkManager';

interface Survey {
  wjId: number;
  name: string;
  reward: RewardRecord[];
  /** Done once the server has the answer. */
  state: TaskState;
  /** The mini program and its page, for WeChat. */
  appId?: string;
  path?: string;
  url: string;
}

declare module '../../net/Replies' {
  interface Replies {
    'question@getInfo': { info: Survey[] };
    'question@getReward': { reward: RewardRecord[] };
  }
}

/** Only web pages are opened, or one of the site that the game came from. */
function openSurvey({ appId, path, url }: Survey): void {
  const isOwnPage = /^\/\w/.test(url);
  if (Config.Instance.platform === Platform.Wechat && appId)
    SdkManager.Instance.sdk.navigateToMiniProgram(appId, path ?? '');
  else if (!isOwnPage && !/^https?:\/\//.test(url)) Logger.error('a survey is at no web address');
  else if (isOwnPage || Config.Instance.platform === Platform.Editor) platform().openUrl(url);
  else SdkManager.Instance.openWebUrl(url);
}

/** Questionnaires that are filled in outside the game, and their rewards. */
export class Question extends WindowDialog {
  declare args: [layer?: 'dialog'];
  protected override readonly settings = { grows: true };
  private list!: RecordList<Survey>;

  protected onOpen(): void {
    this.list = new RecordList(this, 'window/tableview', 'prefab_question_node', (row, survey) =>
      this.fill(row, survey),
    );
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
    core.message.on(Events.Event_TipsPushInfoHasInit, this.refresh, this);
    this.refresh();
  }

  protected override onLeave(): void {
    popMgr.Instance.closePopup();
  }

  private refresh(): void {
    Network.Instance.send(
      Actions.QuestionGetInfo,
      this.whileOpen(({ data }) => this.showSurveys(data.info ?? [])),
    );
  }

  private showSurveys(surveys: Survey[]): void {
    this.list.show(surveys);
    if (surveys.length) return;
    core.message.offOwner(this);
    User.Instance.removeTipsMap('question');
  }

  private fill(row: Node, survey: Survey): void {
    setLabel(row.find('label_name'), survey.name);
    fillSlots(row.find('rewards'), survey.reward);
    setShown(row.find('btn_go'), survey.state === TaskState.running);
    setShown(row.find('btn_get'), survey.state === TaskState.done);
    this.onClickNode(row.find('btn_go'), () => openSurvey(survey));
    this.onClickNode(row.find('btn_get'), () =>
      claim(Actions.QuestionGetReward, [survey.wjId], { refetch: () => this.refresh() }),
    );
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'question:prefab_question': Question['args'];
  }
}
registerComponent('Question', Question);
