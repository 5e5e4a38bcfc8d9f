type FormFieldType =
  "text" | "textarea" | "select" | "date" | "time" | "number" | "checkbox" | "teacher";

export interface FormField {
  key: string;
  label: string;
  type: FormFieldType;
  options?: readonly string[];
  /** Always true: part of the field tables that client and server share. */
  required: true;
}

export function requiredField(
  key: string,
  label: string,
  type: FormFieldType = "text",
  options?: readonly string[],
): FormField {
  return { key, label, type, ...(options && { options }), required: true };
}
