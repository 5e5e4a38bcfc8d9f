/** The address of the contact page with an audience selected in the form. */
export const contactUrlForAudience = (id = "szkoly") => `/kontakt?dla=${id}`;
