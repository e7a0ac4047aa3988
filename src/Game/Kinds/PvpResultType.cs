/*
 * The three outcomes of a duel; unset reads as win.
 */
namespace LanternMarch;

public enum PvpResultType { win = 0, draw = 1, lose = 2 }
