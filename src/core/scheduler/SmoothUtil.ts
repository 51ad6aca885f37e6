import { boxWorld } from '../../engine/physics/BoxWorld';

const SAMPLES = 15;
const HIGH_FPS = 70;
/** Of the physics step: a frame that lasts so long counts for two. A little less than it says, for rounding. */
const SLOW_FRAME = 1.5 - 1e-9;

/** The moving mean of frame times, and the physics step that follows from it. */
export class SmoothUtil {
  static readonly MaxSubSteps = 1;
  static readonly PhysicsFixedDt = 1 / 60;
  static readonly PhysicsFixedDt2 = 1 / 90;
  static readonly CameraSmoothSpeed = 8;

  /** The mean frame time in seconds; 0 until the first sample. */
  static _smoothDt = 0;

  private static samples: number[] = [];
  private static checkCount = 0;
  private static physicsDt = SmoothUtil.PhysicsFixedDt;

  static setUp(): void {
    SmoothUtil.setPhysicsDt(SmoothUtil.PhysicsFixedDt);
  }

  static sampleDt(dt: number): void {
    const samples = SmoothUtil.samples;
    samples.push(dt);
    if (samples.length > SAMPLES) samples.shift();
    // Summed anew: a running sum would collect rounding errors for as long as the game runs.
    let sum = 0;
    for (const sample of samples) sum += sample;
    SmoothUtil._smoothDt = sum / samples.length;
    if (++SmoothUtil.checkCount < SAMPLES) return;
    SmoothUtil.checkCount = 0;
    SmoothUtil.checkPhysicsDt(1 / SmoothUtil._smoothDt);
  }

  /** Moves `current` towards `target`, as fast at any frame rate. The smoothed frame time counts, not `_dt`. */
  static smoothExp(current: number, target: number, _dt: number, speed = SmoothUtil.CameraSmoothSpeed): number {
    return current + (target - current) * (1 - Math.exp(-speed * SmoothUtil._smoothDt));
  }

  /** Walkers multiply their speed by it: physics advances one step a frame, also when a frame lasts for two. */
  static getPhysicsSpeedScale(_dt?: number): number {
    return SmoothUtil._smoothDt / SmoothUtil.physicsDt < SLOW_FRAME ? 1 : 2;
  }

  private static checkPhysicsDt(fps: number): void {
    const isHigh = fps > HIGH_FPS;
    const step = isHigh ? SmoothUtil.PhysicsFixedDt2 : SmoothUtil.PhysicsFixedDt;
    if (step === SmoothUtil.physicsDt) return;
    SmoothUtil.setPhysicsDt(step);
    console.log(isHigh ? '检测到高帧率，切换物理固定时间步到:' : '检测到正常帧率，切换物理固定时间步到:', step);
  }

  private static setPhysicsDt(step: number): void {
    SmoothUtil.physicsDt = step;
    boxWorld.setStep(step, SmoothUtil.MaxSubSteps);
  }
}
