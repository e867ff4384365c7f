import { Field, type FieldFrame } from './field';
import { type ReactNode, useId, useRef, useState } from 'react';
import { TextInput, type TextInputProps } from '../text-input';
import { Platform } from 'react-native';

type PlatformProps = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'onChangeText' | 'onSubmitEditing' | 'submitBehavior'
>;

export interface TextFieldProps extends FieldFrame, PlatformProps {
  readonly value: string | undefined;
  /** Gets each new text, and undefined once the person leaves the field empty. */
  readonly onValueChange: (text: string | undefined) => void;
  /** Shown as long as there is no value. */
  readonly defaultValue?: string;
  /** An empty text is a value, too. */
  readonly keepsEmpty?: boolean;
  /** The return key moves on, usually to the next field: the keyboard stays up. */
  readonly onNext?: () => void;
  /** The return key does what the form is for. */
  readonly onSubmit?: () => void;
  /** Stands at the end of the box. */
  readonly trailing?: ReactNode;
}

/** A text to enter, with its label. The return key says what it does. */
export function TextField({
  label,
  error,
  hint,
  containerStyle,
  value,
  onValueChange,
  defaultValue = '',
  keepsEmpty = false,
  onNext,
  onSubmit,
  trailing,
  placeholder,
  onFocus,
  onBlur,
  multiline = false,
  style,
  ...props
}: TextFieldProps) {
  const [isFocused, setFocused] = useState(false);
  // The text that was typed last. People may leave the field before it is drawn.
  const typed = useRef<string>(undefined);
  const id = useId();
  // Android says a filled field's text in place of its own name, but also the one that another view gives it.
  const labelId = Platform.OS === 'android' && label !== undefined ? id : undefined;
  return (
    <Field
      label={label}
      labelId={labelId}
      error={error}
      hint={hint}
      containerStyle={containerStyle}
      isFocused={isFocused}
    >
      <TextInput
        logId="text-input"
        maxLength={30}
        autoCapitalize="none"
        accessibilityLabel={labelId === undefined ? (label ?? placeholder) : undefined}
        accessibilityLabelledBy={labelId}
        enterKeyHint={onNext ? 'next' : onSubmit ? 'go' : undefined}
        {...props}
        accessibilityHint={error ?? hint ?? props.accessibilityHint}
        multiline={multiline}
        placeholder={placeholder}
        // The box around it shows where the focus is.
        style={[{ outlineStyle: 'solid', outlineWidth: 0 }, multiline && 'field.lines', style]}
        value={value ?? defaultValue}
        onChangeText={text => {
          typed.current = text;
          onValueChange(text);
        }}
        submitBehavior={onNext ? 'submit' : undefined}
        onSubmitEditing={onNext ?? onSubmit}
        onFocus={event => {
          setFocused(true);
          typed.current = undefined;
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          if ((typed.current ?? value) === '' && !keepsEmpty) onValueChange(undefined);
          onBlur?.(event);
        }}
      />
      {trailing}
    </Field>
  );
}
