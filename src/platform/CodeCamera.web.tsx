import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { CodeCameraProps } from './CodeCamera';
import { facts, phoneEvents } from './phone.web';

/** Web stand-in: scans what is typed into its field or passed to `phone.scan`. */
export function CodeCamera({
  ref,
  barCodeTypes: _types,
  maskSize: _side,
  onBarCodeRead,
  notAuthorizedView,
  pendingAuthorizationView,
  children,
  style,
  ...rest
}: CodeCameraProps) {
  const [permission, setPermission] = useState(facts.cameraAllowed);
  const [paused, setPaused] = useState(false);
  const [text, setText] = useState('');
  const see = useEffectEvent((data: string) => {
    if (permission === true && !paused) onBarCodeRead({ data });
  });
  // A passive effect may run after the field is visible, and a code scanned in between would be lost.
  useLayoutEffect(() => phoneEvents.scanned.listen((data) => see(data)), []);
  useEffect(() => phoneEvents.appStatus.listen(() => setPermission(facts.cameraAllowed)), []);
  useImperativeHandle(ref, () => ({
    pausePreview: () => setPaused(true),
    resumePreview: () => setPaused(false),
  }));

  if (permission === 'pending') return pendingAuthorizationView;
  if (!permission) return notAuthorizedView;
  return (
    <View {...rest} style={[style, styles.picture]}>
      {children}
      <TextInput
        aria-label="Code in front of the camera"
        placeholder={paused ? 'Camera paused' : 'Code, then Enter'}
        editable={!paused}
        value={text}
        onChangeText={setText}
        onSubmitEditing={() => {
          if (!text) return;
          setText('');
          phoneEvents.scanned.emit(text);
        }}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { justifyContent: 'flex-end', alignItems: 'center', backgroundColor: '#30343a' },
  field: {
    zIndex: 1,
    position: 'relative',
    width: 200,
    height: 44,
    margin: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#fff',
    fontSize: 16,
    textAlign: 'center',
  },
});
