import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';

export const SliderCaption = ({ label, value }: { label: string; value?: string }) => (
  <View style={styles.row}>
    <Typography>{label}</Typography>
    {value ? <Typography>{value}</Typography> : null}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-between' } });
