/*
 * Joins the school head's decisions, orders and letters, in that order, into one category.
 */
import { templatesOf } from "../templatesOf";
import { decisions } from "./decisions";
import { letters } from "./letters";
import { orders } from "./orders";

export const templates = templatesOf("dyrektor", [...decisions, ...orders, ...letters]);
