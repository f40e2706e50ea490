/*
 * Stops at the maximum: level 10 of 10 stays 10.
 */
namespace Game.Meta;

partial class TechData
{
    public int nextLevel => Math.Min(level + 1, maxLevel);
}
