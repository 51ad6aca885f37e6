/** Where players come from. The code is the key of the flag, too. */
export interface Country {
  code: string;
  name: string;
  continent: 'AS' | 'EU' | 'NA' | 'SA' | 'AF' | 'OC';
}

const table: Record<Country['continent'], string> = {
  EU: 'fr法国 de德国 es西班牙 it意大利 gb英国 nl荷兰 pt葡萄牙 be比利时 hr克罗地亚 dk丹麦 se瑞典 no挪威 ch瑞士 pl波兰 at奥地利 cz捷克 rs塞尔维亚 gr希腊 tr土耳其 ua乌克兰 hu匈牙利 ie爱尔兰 fi芬兰 is冰岛',
  SA: 'br巴西 ar阿根廷 uy乌拉圭 co哥伦比亚 cl智利 pe秘鲁 ec厄瓜多尔 py巴拉圭',
  NA: 'us美国 mx墨西哥 ca加拿大 cr哥斯达黎加 jm牙买加 pa巴拿马',
  AF: 'ng尼日利亚 sn塞内加尔 ma摩洛哥 eg埃及 gh加纳 cm喀麦隆 ci科特迪瓦 dz阿尔及利亚 tn突尼斯 za南非',
  AS: 'cn中国 jp日本 kr韩国 ir伊朗 sa沙特阿拉伯 qa卡塔尔 uz乌兹别克斯坦 th泰国 vn越南 ae阿联酋',
  OC: 'au澳大利亚 nz新西兰',
};

export const countries: readonly Country[] = Object.entries(table).flatMap(([continent, list]) =>
  list.split(' ').map(entry => ({
    code: entry.slice(0, 2),
    name: entry.slice(2),
    continent: continent as Country['continent'],
  })),
);
