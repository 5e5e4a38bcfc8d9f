/** The contact page with its form ready for an audience. */
export const contactUrlForAudience = (id = "szkoly") => `/kontakt?dla=${id}`;
