import vm from 'node:vm';

import { installNativeModules } from './nativeModules.mjs';
import { createScreen } from './screen.mjs';

const scheduler = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
  unstable_now: () => performance.now(),
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_getCurrentPriorityLevel: () => scheduler.unstable_NormalPriority,
  unstable_scheduleCallback: (_priority, work) => {
    const task = { work };
    setTimeout(() => {
      while (task.work) task.work = task.work(false);
    });
    return task;
  },
  unstable_cancelCallback: (task) => {
    task.work = undefined;
  },
};

function endApp(error) {
  console.error(error.stack, error.componentStack ?? '');
  process.exit(1);
}

/** A phone without a screen: the app's code runs as it is, whatever is native is played. */
export function createPhone({ plainTexts }) {
  const entries = new Map();
  const global = {
    AbortController,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$handleException: (error, isFatal) => {
      if (isFatal) endApp(error);
      return true;
    },
    RN$registerCallableModule: (name, create) => entries.set(name, create),
    TextEncoder,
    cancelAnimationFrame: clearTimeout,
    clearInterval,
    clearTimeout,
    console: Object.fromEntries(Object.keys(console).map((name) => [name, () => {}])),
    nativeRuntimeScheduler: scheduler,
    performance,
    requestAnimationFrame: (draw) => setTimeout(() => draw(performance.now()), 4),
    setInterval,
    setTimeout,
  };
  global.global = global.window = global.self = global;
  vm.createContext(global);
  // The app takes only the plain objects of its own world for plain.
  const { parse } = vm.runInContext('JSON', global);
  const toApp = (value) => parse(JSON.stringify(value));
  const screen = createScreen(toApp);
  global.nativeFabricUIManager = screen.uiManager;
  installNativeModules(global, { plainTexts, toApp });

  return {
    screen,
    start: (script) => {
      script.runInContext(global);
      const app = { rootTag: 1, initialProps: {}, fabric: true };
      entries.get('AppRegistry')().runApplication('main', app);
    },
  };
}
