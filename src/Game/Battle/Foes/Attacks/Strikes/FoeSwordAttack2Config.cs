/*
 * Reads the bullet for the explosions itself, after the base settings; if there is none, no marks
 * are spent.
 */
namespace Game.Battle;

/// <summary>Settings of <see cref="FoeSwordAttack2"/>.</summary>
public sealed class FoeSwordAttack2Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }
}
