/*
 * Adds a single bullet, read under the key "bullet", to the shared attack settings; users must
 * allow for null.
 */
namespace Game.Battle;

/// <summary>A strike that sets off marks.</summary>
public sealed class FoeSwordAttack2Config : FoeAttackConfig
{
    public BulletConfig? bulletConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bulletConfig = parameters.bulletValue("bullet");
    }
}
