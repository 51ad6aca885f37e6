import { defineFlows } from '../registry';
import { DianqiuDazhanFlow } from './DianqiuDazhanFlow';
import { DianqiuFlow } from './DianqiuFlow';
import { JSFlow } from './JSFlow';
import { JWQFlow } from './JWQFlow';
import { RenyiqiuFlow } from './RenyiqiuFlow';

defineFlows('play', {
  Dianqiu: DianqiuFlow,
  DianqiuDazhan: DianqiuDazhanFlow,
  Renyiqiu: RenyiqiuFlow,
  JS: JSFlow,
  JWQ: JWQFlow,
});
