/*
 * Supplies the enemyId and the speed that FoeMumDull passes to FoeMumRun.Begin.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeMumDull"/>.</summary>
public sealed partial class FoeMumDullConfig : FoeBaseTouchyDullConfig
{
    [Read] public float runSpeed { get; private set; }

    [Read] public int enemyId { get; private set; }
}
