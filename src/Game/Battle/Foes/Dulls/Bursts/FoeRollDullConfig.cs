/*
 * Supplies the roll speed and two independent triggers: interval works only above 0, hurt only
 * when it is set.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRollDull"/>.</summary>
public sealed partial class FoeRollDullConfig : FoeDullConfig
{
    [Read] public float rollSpeed { get; private set; }

    [Read] public float interval { get; private set; }

    [Read] public FoeRollHurtConfig? hurt { get; private set; }
}
