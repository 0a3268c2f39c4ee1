import { View } from 'react-native';
import { Avatar } from '#/components/Avatar';
import type { Samples } from '#/components/gallery';
import { UserImage } from '#/components/UserImage';

const picture = {
  uri: `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 2 2"><rect width="2" height="2" fill="#9cb"/><circle cx="1" cy=".8" r=".4"/></svg>')}`,
};

export const samples: Samples = {
  'initials and picture': () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <Avatar firstName="anna" lastName="berg" />
      <Avatar firstName="Ola" size={40} />
      <Avatar size={40} />
      <Avatar source={picture} size={40} />
    </View>
  ),
  framed: () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      <UserImage firstName="Anna" lastName="Berg" />
      <UserImage source={picture} />
    </View>
  ),
};
