// Config plugins for what Expo's config cannot express on Android.
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withMainActivity,
  withMainApplication,
} from 'expo/config-plugins';

/** Declares the URL schemes that the app opens. */
export const withQueries: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, (mod) => {
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    const [queries] = mod.modResults.manifest.queries;
    mod.modResults.manifest.queries = [{ ...queries, intent: [...(queries?.intent ?? []), ...intent] }];
    return mod;
  });

/** Starts the activity in portrait. The app can still lock another orientation at run time. */
export const withPortraitStart: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    AndroidConfig.Manifest.getMainActivityOrThrow(mod.modResults).$['android:screenOrientation'] = 'portrait';
    return mod;
  });

/** The app has no dark theme, so the window, native dialogs and text defaults must not follow the system's. */
export const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style?.find((style) => style.$.name === 'AppTheme');
    if (!theme) throw new Error('The template has no AppTheme');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return mod;
  });

/**
 * Android restores an app that it has ended with the intent that first opened it. If that was a notification,
 * expo-notifications takes it for the one just tapped, and drops that one.
 */
export const withoutOldTap: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const forgetTap = 'if (savedInstanceState != null) intent.removeExtra("google.message_id")';
    const { contents } = mod.modResults;
    const start = 'super.onCreate(null)';
    if (!contents.includes(start)) throw new Error("The template's MainActivity has changed");
    if (!contents.includes(forgetTap)) mod.modResults.contents = contents.replace(start, `${forgetTap}\n    ${start}`);
    return mod;
  });

/**
 * React Native's own client suits reading. With this one, a command gets through, and only once:
 * - A request ends after a minute. Android stops the app's own timers in the background, so a command that was given
 *   without reception would be sent whenever the phone has some again.
 * - More than five requests run at a time, or a command would wait while five reads hang.
 * - A dead connection, as after a sleep, is noticed within 20 seconds. Otherwise HTTP/2 would send everything into it for a
 *   quarter of an hour. Shorter pauses between the pings would cut off large responses where reception is poor.
 *   The live connection goes without: it has its own heartbeat, and some Socket.IO servers do not answer pings.
 * - A connection is closed after 3 idle seconds. Many servers do so after 5, and a command sent into a closed one fails.
 * - An address that does not answer is given up for the host's next one.
 * - A request with a body is never repeated. If the connection breaks before the response, the command may have been
 *   executed, and a second pulse would stop a gate that has begun to open.
 * - There is no cache, which would hold the requests that carry a password in their URL.
 */
export const withHttpClient: ConfigPlugin = (config) =>
  withMainApplication(config, (mod) => {
    const network = 'com.facebook.react.modules.network';
    const seconds = 'java.util.concurrent.TimeUnit.SECONDS';
    const client = `${network}.OkHttpClientProvider.setOkHttpClientFactory(${network}.OkHttpClientFactory {
      ${network}.OkHttpClientProvider.createClientBuilder()
        .callTimeout(60L, ${seconds})
        .connectTimeout(10L, ${seconds})
        .pingInterval(10L, ${seconds})
        .connectionPool(okhttp3.ConnectionPool(5, 3L, ${seconds}))
        .dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = maxRequests })
        .addInterceptor { chain ->
          val request = chain.request()
          val once = request.body?.let { body ->
            object : okhttp3.RequestBody() {
              override fun contentType() = body.contentType()
              override fun contentLength() = body.contentLength()
              override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
              override fun isOneShot() = true
            }
          }
          chain.proceed(request.newBuilder().method(request.method, once).build())
        }
        .build()
    })
    com.facebook.react.modules.websocket.WebSocketModule.setCustomClientBuilder { it.pingInterval(0L, ${seconds}) }`;
    const { contents } = mod.modResults;
    const start = 'loadReactNative(this)';
    if (!contents.includes(start)) throw new Error("The template's MainApplication has changed");
    if (!contents.includes(client)) mod.modResults.contents = contents.replace(start, `${client}\n    ${start}`);
    return mod;
  });

/** Environment variables that Gradle reads at build time, so that no password is written into the project. */
export const signingVariables = {
  storeFile: 'ANDROID_KEYSTORE',
  storePassword: 'ANDROID_KEYSTORE_PASSWORD',
  keyAlias: 'ANDROID_KEY_ALIAS',
  keyPassword: 'ANDROID_KEY_PASSWORD',
} as const;

const releaseSigningConfig = `
        release {
            def keystore = System.getenv('${signingVariables.storeFile}')
            if (keystore) storeFile file(keystore)
            storePassword System.getenv('${signingVariables.storePassword}')
            keyAlias System.getenv('${signingVariables.keyAlias}')
            keyPassword System.getenv('${signingVariables.keyPassword}')
        }`;

/** Replaces the template's debug key in release builds. Without a key store, Gradle refuses to package one. */
export const withReleaseSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(releaseSigningConfig)) return mod;
    const debugKeyInRelease = /(release \{[^}]*signingConfig signingConfigs\.)debug/;
    if (!debugKeyInRelease.test(contents)) throw new Error("The template's release build type has changed");
    mod.modResults.contents = contents
      .replace(debugKeyInRelease, '$1release')
      .replace('signingConfigs {', `signingConfigs {${releaseSigningConfig}`);
    return mod;
  });
