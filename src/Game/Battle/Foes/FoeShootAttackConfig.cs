/*
 * Extends FoeAttackConfig with a bullet, which initializeByParameters reads from the "bullet"
 * entry after the base class has run.
 */
using Game.Core;
using Game.Data.Configs;

namespace Game.Battle.Foes;

/// <summary>Shots.</summary>
public class FoeShootAttackConfig : FoeAttackConfig
{
    public BulletConfig? bullet { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        bullet = parameters.bulletValue("bullet");
    }
}
