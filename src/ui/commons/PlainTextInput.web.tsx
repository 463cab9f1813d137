import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';

const growsWithText = CSS.supports('field-sizing', 'content');

/** The browser's field, with what it lacks in Safari. */
export function PlainTextInput({ ref, style, ...properties }: TextInputProps & { readonly ref?: Ref<TextInput> }) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput, []);

  // The cursor of a field with several lines starts before its text, and goes behind a new one. A set selection would open the keyboard in older Safaris.
  useLayoutEffect(() => {
    const field = input.current as unknown as HTMLTextAreaElement;
    if (!(field instanceof HTMLTextAreaElement)) return;
    const { value } = field;
    field.value = '';
    field.value = value;
  }, []);

  useLayoutEffect(() => {
    const field = input.current as unknown as HTMLElement;
    if (growsWithText || !(field instanceof HTMLTextAreaElement)) return;
    field.rows = 1;
    field.style.height = 'auto';
    field.style.height = `${field.scrollHeight + field.offsetHeight - field.clientHeight}px`;
  });

  // A field that was removed with the focus stays in memory, with a typed password too, until the toolkit looks for the focus again.
  useEffect(() => {
    const field = input.current;
    return () => void field?.isFocused();
  }, []);

  const { fontSize = 0 } = StyleSheet.flatten(style);
  return <TextInput {...properties} ref={input} style={[style, fontSize < 16 && styles.legible]} />;
}

const styles = StyleSheet.create({
  // iPhones enlarge the page for a field with smaller letters, and leave it so.
  legible: { fontSize: 16 },
});
