/*
 * Adds an increase to the rage configuration, readable everywhere but set only inside the class.
 */
namespace Game.Battle;

partial class HeroRageConfig
{
    [Read] public float increase { get; private set; }
}
