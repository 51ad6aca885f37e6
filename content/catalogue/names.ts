/** Invented names are put together from these parts; both tables are chosen so that no pair is a known player. */
const first =
  '巴伦 卡维 德鲁 埃维 法勒 格兰 哈莫 伊戈 贾洛 凯瑟 莱科 马瑟 纳维 奥德 佩兰 奎托 罗瑟 萨伦 泰洛 乌维 维塔 沃林 扎科 布兰 塞穆 多林 菲诺 古登 赫洛 雅罗 坎迪 洛瓦 米克 帕维 斯科 图兰 艾洛 班特 切维 杜兰'.split(
    ' ',
  );
const last =
  '索夫 塔诺 迪兹 马林 兹科 维纳 斯通 格罗 杜瓦 里维 奇尼 托斯 诺维 纳托 莫拉 昆塔 拉特 海姆 森德 贝克 利亚 卡夫 罗索 文森 亚德 米奇 波尔 达罗 吉斯 沙恩 恩 洛 丁 蒂 姆 加 文 诺特 塔 维尔'.split(
    ' ',
  );

function makeNames(): string[] {
  const names = new Set<string>();
  for (let round = 0; round < 10; round++)
    for (const [i, start] of first.entries()) {
      const end = last[(i * 3 + round * 11 + Math.floor(i / 7)) % last.length]!;
      // No doubled syllable where the parts meet.
      if (start.at(-1) !== end[0]) names.add(start + end);
    }
  return [...names];
}

/** Surnames of players and coaches, each once: about 390. */
export const surnames: readonly string[] = makeNames();
