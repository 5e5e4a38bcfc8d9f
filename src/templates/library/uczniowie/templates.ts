/*
 * Gathers the pupil templates from three modules into one list for the "uczniowie" category.
 */
import { templatesOf } from "../templatesOf";
import { absences } from "./absences";
import { activities } from "./activities";
import { requests } from "./requests";

/**
 * Spreading keeps the order inside each array, so requests come first, then activities, then
 * absences. A new module of pupil templates has to be spread here to become part of the list.
 */
export const templates = templatesOf("uczniowie", [...requests, ...activities, ...absences]);
