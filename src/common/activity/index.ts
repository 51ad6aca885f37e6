import { ActivityManager } from './ActivityManager';

// It listens for the whole run, also before anybody has asked it for an activity.
void ActivityManager.Instance;
