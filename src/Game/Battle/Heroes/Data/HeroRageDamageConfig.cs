/*
 * One weighted entry of HeroRageConfig.damage, whose healthRate is returned when the draw picks
 * it.
 */
namespace Game.Battle;

public sealed partial class HeroRageDamageConfig : NSWeightObject
{
    [Read] public float healthRate { get; private set; }
}
