import { Logger } from '../log/Logger';
import { slots } from '../slots';

interface Version {
  version: string;
  versionCode: number;
}

/** The version that a native build was packed with. */
export function readVersionFile(): Version {
  const text = slots.readNativeFile?.('version')?.trim();
  try {
    if (text) return JSON.parse(text) as Version;
  } catch (error) {
    Logger.warn('version: {}', error);
  }
  Logger.error('version 文件为空！使用默认版本,必须检查配置');
  return { version: '1.0.0', versionCode: 1 };
}
