/** Sizes and colours of the sheets and pickers that look like the iPhone's own. */
export const NativeThemeIOS = {
  borderRadius: 13,
  buttonHeight: 57,
  buttonLabelSize: 20,
  pickerItemHeight: 43,
  colors: {
    systemBlue: { light: 'rgb(0,122,255)' },
    actionSheetHeader: '#8F8F8F',
    border: '#D5D5D5',
    underlayColor: '#EBEBEB',
    destructive: '#ff443a',
  },
} as const;
