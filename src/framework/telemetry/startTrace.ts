import { currentAppState } from '@/device/appState';
import { deviceInfo } from '@/device/deviceInfo';
import { newTrace, type PerformanceTrace } from '@/device/performance';
import { connectionType } from '@/device/reachability';

interface TraceContext {
  myTrace: PerformanceTrace;
  attributes: {
    platform: string;
    systemVersion: string;
    appState: string;
    /** Looked up when it is read: that can take longer than what the trace measures. */
    readonly connection: Promise<string>;
    device: string;
    appVersion: string;
  };
}

const warn = (error: unknown) => console.warn('[perf] Failed to start trace', error);

/** Gives a trace that runs. Throws when there can't be one. */
export function startTrace(name: string): TraceContext {
  const myTrace = newTrace(name);
  const { systemName, systemVersion, model, appVersion } = deviceInfo;
  const appState = currentAppState();

  myTrace.putAttribute('app_state', appState);
  myTrace.putAttribute('system_version', systemVersion);
  myTrace.putAttribute('platform', systemName);
  myTrace.start().catch(warn);
  return {
    myTrace,
    attributes: {
      platform: systemName,
      systemVersion,
      appState,
      get connection() {
        return connectionType();
      },
      device: model,
      appVersion,
    },
  };
}

/** Gives a trace that runs, or nothing, for work that has to be done with or without it. */
export function tryToStartTrace(name: string): PerformanceTrace | undefined {
  try {
    return startTrace(name).myTrace;
  } catch (error) {
    warn(error);
    return undefined;
  }
}
