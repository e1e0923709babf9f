import { copyFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

import {
  CodeGenerator,
  type ConfigPlugin,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

const activityCode = `\
  /** The app asks for the newest link once it is ready: React Native drops one that comes before. */
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  /** Android can make this anew while the app runs, and the app may still ask the old one for its link. */
  override fun onDestroy() {
    intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    super.onDestroy()
  }

  /**
   * Whoever leaves the app while it starts would find the start picture over it for good: on these versions of Android
   * the toolkit then no longer takes it away.
   */
  override fun onRestart() {
    super.onRestart()
    if (Build.VERSION.SDK_INT in 31..33) splashScreen.setOnExitAnimationListener { it.remove() }
  }

  /** A scrolling page may ask for a second finger that has already gone. That is no reason to end the app. */
  override fun dispatchTouchEvent(event: android.view.MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (_: IllegalArgumentException) {
      true
    }
`;

const startCode = `\
    // Android starts an app that it has ended with the link that opened it at first, which was followed long ago.
    if (savedInstanceState != null || intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`;

/** The app would start without the code as well, so a build ends when the line beside which it belongs is gone. */
function addCode(
  file: { path: string; contents: string },
  addition: { tag: string; newSrc: string; anchor: RegExp; offset: 0 | 1 },
) {
  const { tag, anchor } = addition;
  if (!anchor.test(file.contents)) {
    throw new Error(`withAndroidCode.ts finds no place for "${tag}": ${file.path} lacks ${anchor}`);
  }
  const merged = CodeGenerator.mergeContents({ ...addition, src: file.contents, comment: '  //' });
  file.contents = merged.contents;
}

/** Adds the app's own code to the generated Android project. */
const withAndroidCode: ConfigPlugin = (plain) => {
  const config = withMainApplication(plain, (mod) => {
    const application = mod.modResults;
    addCode(application, {
      tag: 'changes',
      newSrc: '    SendChangesOnce.install()',
      anchor: /^ *loadReactNative\(this\)$/m,
      offset: 0,
    });
    const name = 'SendChangesOnce.java';
    copyFileSync(join(__dirname, name), join(dirname(application.path), name));
    return mod;
  });
  return withMainActivity(config, (mod) => {
    addCode(mod.modResults, {
      tag: 'links, start picture and touches',
      newSrc: activityCode,
      anchor: /^class MainActivity .*\{$/m,
      offset: 1,
    });
    addCode(mod.modResults, {
      tag: 'old links',
      newSrc: startCode,
      anchor: /^ *super\.onCreate\(null\)$/m,
      offset: 0,
    });
    return mod;
  });
};

export default withAndroidCode;
