namespace Game.Battle;

/// <summary>The rings take a share of the target's full health, however strong the drummer is.</summary>
public sealed class Foe28PercentAttack2 : Foe28Attack2
{
    public override UnitHurtParameters getHurtParameters()
    {
        var parameters = base.getHurtParameters();
        parameters.change = -parameters.targetIns.maxHealth * attackRate;
        return parameters;
    }
}
