import { StyleSheet, View } from 'react-native';
import { Typography } from '#/components/Typography';
import { Colors } from '#/components/theme/colors';
import { primaryMark } from '#/components/theme/marks';
import { Metrics } from '#/components/theme/metrics';
import { Caret, CodeEntry, type CodeEntryProps, Dot } from './CodeEntry';

export type { CodeEntryRef as CodeCellsRef } from './CodeEntry';
export { CodeField, Container } from './CodeField';

export type CodeCellsProps = Omit<CodeEntryProps, 'children' | 'secureTextEntry' | 'style'> & {
  /** Show dots instead of the characters. */
  masked?: boolean;
  /** Grey, except for the active cell. */
  quiet?: boolean;
};

/** A row of cells, one for each character of a code of fixed length. */
export function CodeCells({ masked = false, quiet = false, length, value, ...rest }: CodeCellsProps) {
  return (
    <CodeEntry {...rest} value={value} length={length} secureTextEntry={masked} style={styles.row}>
      {(focused) =>
        Array.from({ length }, (_, index) => {
          const active = focused && index === Math.min(value.length, length - 1);
          const colour = quiet && !active ? Colors.secondaryText : Colors.primaryText;
          return (
            <View key={index} style={[styles.cell, active && styles.active]}>
              {index < value.length && masked ? (
                <Dot style={{ backgroundColor: colour }} />
              ) : index < value.length ? (
                <Typography verbatim aria-hidden style={[styles.character, { color: colour }]}>
                  {value[index]}
                </Typography>
              ) : (
                active && <Caret style={styles.caret} />
              )}
            </View>
          );
        })
      }
    </CodeEntry>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  cell: {
    width: 28,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: Metrics.roundness,
    borderColor: Colors.border,
    backgroundColor: Colors.canvas,
  },
  active: { backgroundColor: '#fff' },
  character: { fontSize: 24, lineHeight: 30 },
  caret: { height: 22, backgroundColor: primaryMark },
});
