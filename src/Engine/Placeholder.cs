/*
 * Declares an empty static class, with neither state nor behaviour.
 */
namespace LanternMarch.Engine;
static class Placeholder;
